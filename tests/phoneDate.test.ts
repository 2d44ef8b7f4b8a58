import { phoneDate } from "../e2e/handset/clock";
import { travel } from "./inZone";

const now = () => Date.UTC(2026, 11, 31, 16, 30);

/** Compares the imitated phone's `Date` with a real one. The clock is left out, since a real one is the system's. */
test.each<[string, (one: DateConstructor) => unknown]>([
  ["a day's parts", (One) => new One(2026, 11, 31).toISOString()],
  ["a two-digit year", (One) => new One(99, 0).toISOString()],
  ["a text without a zone", (One) => new One("2026-12-31T23:30:00").getTime()],
  ["another text without a zone", (One) => One.parse("12/31/2026 23:30")],
  ["a text with a zone", (One) => One.parse("2026-12-31T23:30:00+07:00")],
  ["a text in UTC", (One) => new One("2026-12-31T23:30:00.000Z").getHours()],
  ["a day in UTC", (One) => new One("2026-12-31").getHours()],
  ["a text that is no date", (One) => new One("besok").getDate()],
  ["another date", (One) => new One(new One(2026, 0, 31)).toDateString()],
  ["a copy from the text it writes", (One) => new One(String(new One(now()))).getTime()],
  ["UTC", (One) => [One.UTC(2026, 0), new One(now()).getUTCDate(), new One(now()).toJSON()]],
  ["a day just after midnight", (One) => [new One(now()).getFullYear(), new One(now()).getDay()]],
  ["several parts set at once", (One) => [new One(now()).setHours(0, 5, 6, 7), new One(now()).setMonth(1, 30)]],
  ["a day beyond the month's end", (One) => new One(new One(now()).setDate(32)).toISOString()],
  [
    "a birthday before the zones moved",
    (One) => [new One(1955, 4, 5).getTime(), new One("1955-05-05T00:00").getDate()],
  ],
  ["how it is written", (One) => [`${new One(now())}`, new One(now()).toLocaleString("id-ID")]],
  ["the offset", (One) => new One(now()).getTimezoneOffset()],
])("on the imitated phone in Jayapura %s is what it is on a real one", (_, read) => {
  const imitated = read(phoneDate(Date, now));
  travel("Asia/Jayapura");
  expect(imitated).toEqual(read(Date));
});

test("the imitated phone has its own clock", () => {
  const PhoneDate = phoneDate(Date, now);
  expect([PhoneDate.now(), new PhoneDate().getTime()]).toEqual([now(), now()]);
  expect(new PhoneDate().getDate()).toBe(1);
});
