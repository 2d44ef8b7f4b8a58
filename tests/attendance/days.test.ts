import { dayEntries } from "../../src/features/attendance/day/entries";
import type { Entry } from "../../src/features/attendance/records";
import { threeWeeks } from "../../src/features/attendance/week/weeks";
import { dayOf } from "../../src/helpers/dates";

test.each([
  ["a Monday", "2026-03-02", ["2026-02-23", "2026-03-02", "2026-03-09"]],
  ["a Sunday, which ends its week", "2026-03-01", ["2026-02-16", "2026-02-23", "2026-03-02"]],
])("three weeks around %s", (_, today, mondays) => {
  const weeks = threeWeeks(new Date(`${today}T23:30:00`));
  expect(weeks.map(([monday]) => dayOf(monday))).toEqual(mondays);
  expect(new Set(weeks.flat().map(dayOf)).size).toBe(21);
});

test("a day has its weekday's lessons and its own activities, the earliest first", () => {
  const friday = new Date("2026-03-06T00:00:00");
  const lesson = { course: { id: 1, name: "Matematika" }, time_start: "07:30:00" };
  const lists: (Entry[] | undefined)[] = [
    [
      { id: 1, ...lesson, day: "JUMAT" },
      { id: 2, ...lesson, day: "Sabtu" },
    ],
    undefined,
    [
      { id: 3, date: "2026-03-06", start: "2026-03-06 06:30:00" },
      { id: 4, date: "2026-03-07", start: "2026-03-07 06:00:00" },
      { id: 5, start: "2026-03-06 19:00:00" },
    ],
    // An activity without a date counts as today's, and that Friday isn't today.
    [{ id: 6 }],
  ];
  expect(dayEntries(lists, friday).map(({ id }) => id)).toEqual([3, 1, 5]);
});
