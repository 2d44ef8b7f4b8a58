/** A day at noon, which stays the same day when clocks are changed. */
const at = (year: number, month: number, day: number) => new Date(year, month, day, 12);

/** The days with which a week may begin, as `getDay` numbers them. */
export const SUNDAY = 0;
const MONDAY = 1;

export function weekOf(date: Date, first = MONDAY): Date[] {
  const start = date.getDate() - ((date.getDay() - first + 7) % 7);
  return Array.from({ length: 7 }, (_, place) => at(date.getFullYear(), date.getMonth(), start + place));
}

/** All weeks that have a day in the month of a date. */
export function weeksOfMonth(date: Date, first = MONDAY): Date[][] {
  const [year, month] = [date.getFullYear(), date.getMonth()];
  const weeks = [0, 7, 14, 21, 28, 35].map((days) => weekOf(at(year, month, 1 + days), first));
  return weeks.filter((week) => week.some((day) => day.getMonth() === month));
}

/** The range from one week before a day to that day. */
export const weekBefore = (end: Date) => ({ start: moved(end, { weeks: -1 }), end });

/** The date that lies this many days and weeks later or, with `months`, the first day of that later month. */
export const moved = (date: Date, by: { days?: number; weeks?: number; months?: number }): Date =>
  by.months
    ? at(date.getFullYear(), date.getMonth() + by.months, 1)
    : at(date.getFullYear(), date.getMonth(), date.getDate() + 7 * (by.weeks ?? 0) + (by.days ?? 0));
