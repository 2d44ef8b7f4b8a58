/** The entries of a day, and what its list says of them. */
import { dayOf, formatDateTime, weekdayOf } from "../../../helpers/dates";
import { type Entry, isSchedule } from "../records";

/** An activity is held on its date, a schedule every week; whatever says neither belongs to today. */
function isOn(entry: Entry, day: Date): boolean {
  const date = entry.date || entry.start;
  if (!date && isSchedule(entry)) return !entry.day || String(entry.day).toLowerCase() === weekdayOf(day).toLowerCase();
  return (date ? formatDateTime(date, "YYYY-MM-DD") : dayOf()) === dayOf(day);
}

const startOf = ({ time_start, start }: Entry) => time_start ?? formatDateTime(start || new Date(), "HH:mm:ss");

/** What several lists have on a day, by the time at which it starts. */
export const dayEntries = (lists: (Entry[] | undefined)[], day: Date): Entry[] =>
  lists
    .flatMap((list) => list ?? [])
    .filter((entry) => isOn(entry, day))
    .sort((one, other) => startOf(one).localeCompare(startOf(other)));

/** Both without seconds; empty where nothing is said. */
export const timesOf = (entry: Entry) => ({
  start: entry.time_start?.slice(0, -3) ?? formatDateTime(entry.start, "HH:mm"),
  end: entry.time_end?.slice(0, -3) ?? formatDateTime(entry.end, "HH:mm"),
});

export const titleOf = ({ subject, course, program }: Entry): string =>
  subject || course?.name || program?.name || " - ";

export const placeOf = ({ building, location }: Entry): string => building || location || " - ";

/** A lesson's class, or whoever an activity is for. */
export const classOf = (entry: Partial<Pick<Entry, "course" | "class" | "class_name" | "class_level_name">>) =>
  entry.course
    ? `Kelas ${[entry.class_level_name, entry.class_name].filter(Boolean).join("-")}`
    : entry.class || undefined;
