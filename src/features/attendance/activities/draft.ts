/** A new activity while the user fills in its form, and what is sent of it. */
import { dayOf, days, formatDateTime, readDateTime } from "../../../helpers/dates";
import type { PlaceRow } from "./requests";

export interface Place {
  id: number;
  name: string;
}

export const placeOf = ({ id, name, school_id, school_name }: PlaceRow): Place => ({
  id: school_id ?? id,
  name: school_name ?? name ?? "",
});

/** Who takes part: the pupils of one dormitory ("Asrama"), or whoever comes ("Kegiatan"). */
export const groups = ["Asrama", "Kegiatan"] as const;

export interface Draft {
  school?: Place;
  group: (typeof groups)[number];
  dormitory?: Place;
  subject: string;
  building: string;
  date: Date | string;
  /** `start` and `end` are "HH:mm:ss", and missing until the user chooses them. */
  start?: string;
  end?: string;
}

export const emptyDraft = (): Draft => ({ group: "Asrama", subject: "", building: "", date: new Date() });

/** The times to show and to send. Until they are chosen, the start is midnight and the end is the start. */
export const timesOf = ({ start = "00:00:00", end = start }: Pick<Draft, "start" | "end">) => ({ start, end });

/** A time as a moment of today, since the time picker takes no time alone. */
export const momentOf = (time: string) => readDateTime(`${dayOf()} ${time}`);

/**
 * What the start or the end becomes when the user picks a moment for it. The start can't be later than the end: then
 * both become the same, and the user reads the warning.
 */
export function withTime(draft: Pick<Draft, "start" | "end">, side: "start" | "end", moment: Date) {
  const time = formatDateTime(moment, "HH:mm:00");
  const [start, end] = side === "start" ? [time, draft.end] : [draft.start, time];
  if (!start || !end || start <= end) return { time };
  return side === "start"
    ? { time: end, warning: "Waktu Mulai Lebih Besar Dibanding Waktu Selesai" }
    : { time: start, warning: "Waktu Selesai Lebih Kecil Dibanding Waktu Mulai" };
}

export const isFilled = ({ subject, building, group, dormitory }: Draft) =>
  !!subject.trim() && !!building.trim() && (group !== "Asrama" || !!dormitory);

export function eventBody(draft: Draft) {
  const { school, dormitory, subject, building } = draft;
  const date = dayOf(draft.date);
  const { start, end } = timesOf(draft);
  return {
    school_id: school?.id,
    school_name: school?.name,
    dormitory_id: dormitory?.id,
    subject,
    building,
    day_of_the_week: days[readDateTime(date)?.getDay() ?? 0]?.toLowerCase(),
    date,
    start: `${date} ${start}`,
    end: `${date} ${end}`,
  };
}
