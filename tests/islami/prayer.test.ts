import { bearing, lowPass, settle } from "../../src/features/islami/prayer/heading";
import { bannerAt, hijriDateOf } from "../../src/features/islami/prayer/schedule";

const times = {
  Fajr: "04:30 (WIB)",
  Sunrise: "05:47",
  Dhuhr: "11:44",
  Asr: "15:03",
  Maghrib: "17:54",
  Isha: "",
};

test.each([
  ["17:09:00", "00 : 45 : 00", "Menjelang Maghrib"],
  ["16:54:00", "16 : 54 : 0", undefined],
  ["16:54:01", "00 : 59 : 59", "Menjelang Maghrib"],
  ["17:54:00", "17 : 54 : 0", undefined],
  ["04:29:53", "00 : 00 : 07", "Menjelang Subuh"],
  ["05:30:00", "5 : 30 : 0", undefined],
  ["18:30:00", "18 : 30 : 0", undefined],
  ["23:59:59", "23 : 59 : 59", undefined],
])("at %s the banner reads %s %s", (time, counter, label) => {
  expect(bannerAt(times, new Date(`2027-02-28T${time}`))).toEqual({ counter, label });
});

test("a prayer whose time is null leaves the others", () => {
  const sent = { ...times, Fajr: null, Dhuhr: undefined } as unknown as typeof times;
  expect(bannerAt(sent, new Date("2027-02-28T17:09:00")).label).toBe("Menjelang Maghrib");
});

test.each([
  [new Date(2024, 0, 1), "19 Jumadil Akhir 1445"],
  [new Date(2024, 2, 11, 0, 30), "1 Ramadhan 1445"],
  [new Date(2024, 2, 10, 23, 30), "29 Sya'ban 1445"],
  [new Date(2300, 0, 1), ""],
])("%s is %s on the phone's own calendar", (day, hijri) => {
  expect(hijriDateOf(day)).toBe(hijri);
});

test.each([
  ["Jakarta", -6.2, 106.816666, 295.156],
  ["Surabaya", -7.25, 112.75, 294.033],
  ["the Kaaba itself", 21.422487, 39.826206, 0],
])("the compass direction of the Kaaba from %s", (_, lat, long, degrees) => {
  expect(bearing(lat, long)).toBeCloseTo(degrees, 2);
});

test("a compass that trembles around north keeps showing north", () => {
  const smooth = lowPass(0.2);
  for (const degrees of [359, 1, 358, 2, 359, 0, 1, 359])
    expect(Math.cos((smooth(degrees) * Math.PI) / 180)).toBeGreaterThan(0.999);
});

test.each([
  [100, 101, 100],
  [100, 99, 100],
  [100, 102, 102],
  [0, 359.2, 0],
  [0, 359.6, 0],
  [0, 358, 358],
  [359, 0.9, 1],
])("a dial at %d° that gets a compass reading of %d° shows %d°", (shown, heading, then) => {
  expect(settle(shown, heading)).toBe(then);
});
