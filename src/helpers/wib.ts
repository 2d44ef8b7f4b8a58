const offset = 7 * 60 * 60 * 1000;

/**
 * The date and time in Western Indonesia, in whichever time zone the phone is. `month` runs from 1 to 12. The offset is
 * fixed: there is no summer time, and some phones misread the names of time zones.
 */
export function wib(date: Date) {
  const shifted = new Date(date.getTime() + offset);
  return {
    year: shifted.getUTCFullYear(),
    month: shifted.getUTCMonth() + 1,
    day: shifted.getUTCDate(),
    hours: shifted.getUTCHours(),
    minutes: shifted.getUTCMinutes(),
  };
}
