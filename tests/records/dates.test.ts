import { longDate } from "../../src/features/records/longDate";
import { type RangeName, rangeOf } from "../../src/features/records/staff/ranges";

test.each<[RangeName, start: string, end: string]>([
  ["Hari Ini", "2026-03-01", "2026-03-01"],
  ["Kemarin", "2026-02-28", "2026-02-28"],
  ["Satu Minggu", "2026-02-22", "2026-03-01"],
  ["Satu Bulan", "2026-01-30", "2026-03-01"],
])("%s", (name, start, end) => expect(rangeOf(name, new Date(2026, 2, 1, 6, 30))).toEqual({ start, end }));

test.each([
  [-420, "GMT+0700"],
  [210, "GMT-0330"],
])("a long date names its zone by %i minutes", (offset, zone) => {
  const date = new Date(2026, 2, 1, 6, 5, 9);
  date.getTimezoneOffset = () => offset;
  expect(longDate(date)).toBe(`Sun Mar 01 2026 06:05:09 ${zone}`);
});
