/** Midnight at the start of the day that comes `days` after `date`. */
function startOfDay(date: Date, days = 0): Date {
  const day = new Date(date);
  day.setHours(0, 0, 0, 0);
  day.setDate(day.getDate() + days);
  return day;
}

/** Monday to Sunday of the last week, this one and the next. */
export function threeWeeks(now: Date): Date[][] {
  const sinceMonday = (now.getDay() + 6) % 7;
  return [-7, 0, 7].map((week) => Array.from({ length: 7 }, (_, day) => startOfDay(now, week + day - sinceMonday)));
}

/** Which week the strip shows, counted from 0, after it was scrolled by `offset`. */
export const pageOf = (offset: number, width: number): number => (width > 0 ? Math.round(offset / width) : 0);
