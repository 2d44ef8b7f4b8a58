import { toHijri } from "../../src/helpers/hijri";

test("agrees with this Node's calendar on every day of 1970 to 2070", () => {
  const format = new Intl.DateTimeFormat("en-u-ca-islamic-umalqura-nu-latn", {
    timeZone: "UTC",
    year: "numeric",
    month: "numeric",
    day: "numeric",
  });
  for (let time = 0; time < Date.UTC(2070, 0, 1); time += 86_400_000) {
    const { year, month, day } = toHijri(new Date(time));
    if (!format.format(time).startsWith(`${month}/${day}/${year}`))
      throw new Error(`${new Date(time)}: ${format.format(time)}`);
  }
});
