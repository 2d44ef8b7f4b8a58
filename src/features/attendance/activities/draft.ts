/** An activity that is being written. */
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

/** Whose pupils take part: a dormitory's, or nobody in particular. */
export const groups = ["Asrama", "Kegiatan"] as const;

export interface Draft {
  school?: Place;
  group: (typeof groups)[number];
  dormitory?: Place;
  subject: string;
  building: string;
  date: Date | string;
  /** Both as "HH:mm:ss"; missing until they are chosen. */
  start?: string;
  end?: string;
}

export const emptyDraft = (): Draft => ({ group: "Asrama", subject: "", building: "", date: new Date() });

/** An end that wasn't chosen follows the start. */
export const timesOf = ({ start = "00:00:00", end = start }: Pick<Draft, "start" | "end">) => ({ start, end });

/** A time as a moment of today, for the wheel. */
export const momentOf = (time: string) => readDateTime(`${dayOf()} ${time}`);

/** Of two chosen times neither can pass the other: whichever would takes the other's place, and the user is told. */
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
