/** Finds the entries of a day, and makes the texts that its list shows of them. */
import { dayOf, formatDateTime, weekdayOf } from "../../../helpers/dates";
import { type Entry, isSchedule } from "../records";

/**
 * Whether an entry is held on a day: a lesson or a meeting on its weekday, an activity on its date. An activity without
 * a date counts as today's.
 */
function isOn(entry: Entry, day: Date): boolean {
  const date = entry.date || entry.start;
  if (!date && isSchedule(entry)) return !entry.day || String(entry.day).toLowerCase() === weekdayOf(day).toLowerCase();
  return (date ? formatDateTime(date, "YYYY-MM-DD") : dayOf()) === dayOf(day);
}

const startOf = ({ time_start, start }: Entry) => time_start ?? formatDateTime(start || new Date(), "HH:mm:ss");

/** The entries of several lists that are held on a day, the earliest first. */
export const dayEntries = (lists: (Entry[] | undefined)[], day: Date): Entry[] =>
  lists
    .flatMap((list) => list ?? [])
    .filter((entry) => isOn(entry, day))
    .sort((one, other) => startOf(one).localeCompare(startOf(other)));

/** The times as "HH:mm", or empty if the entry has none. */
export const timesOf = (entry: Entry) => ({
  start: entry.time_start?.slice(0, -3) ?? formatDateTime(entry.start, "HH:mm"),
  end: entry.time_end?.slice(0, -3) ?? formatDateTime(entry.end, "HH:mm"),
});

export const titleOf = ({ subject, course, program }: Entry): string =>
  subject || course?.name || program?.name || " - ";

export const placeOf = ({ building, location }: Entry): string => building || location || " - ";

/** The class of a lesson, or the class that an activity is for, if any. */
export const classOf = (entry: Partial<Pick<Entry, "course" | "class" | "class_name" | "class_level_name">>) =>
  entry.course
    ? `Kelas ${[entry.class_level_name, entry.class_name].filter(Boolean).join("-")}`
    : entry.class || undefined;
