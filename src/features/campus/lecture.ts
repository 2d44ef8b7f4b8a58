/** What lists say of a lecture, and what is sent of a new one. */
import { dayOf, formatDateTime } from "../../helpers/dates";
import type { Lecture, LectureCourse, StudyProgramme } from "./records";

/** The last ten characters of a subject repeat its day. */
export const titleOf = ({ subject }: Lecture): string => String(subject ?? "").slice(0, -10);

export const hoursOf = ({ start, end }: Lecture): string =>
  `${formatDateTime(start, "HH:mm")} - ${formatDateTime(end, "HH:mm")}`;

export const roomOf = ({ building }: Lecture): string =>
  building ? building.charAt(0).toUpperCase() + building.slice(1) : "";

export const platforms = [
  "lms moodle",
  "google classroom",
  "skype",
  "skype for business",
  "discord",
  "zoom",
  "amazon chime",
  "google hangout",
  "microsoft teams",
];

export interface LectureDraft {
  day: Date;
  /** When it begins and ends, whatever their day; now, as long as neither was chosen. */
  times?: { start: Date; end: Date };
  major?: StudyProgramme;
  course?: LectureCourse;
  online_type: "online" | "offline";
  platform?: string;
  building: string;
}

const timeOf = (date: Date) => formatDateTime(date, "HH:mm:ss");

/** Nothing for a lecture that would end before it begins. */
export function lectureBody({ day, times, major, course, ...draft }: LectureDraft, now = new Date()) {
  const { start, end } = times ?? { start: now, end: now };
  if (timeOf(start) > timeOf(end)) return undefined;
  return {
    online_type: draft.online_type,
    platform: draft.platform,
    prodi_id: major?.id,
    course_id: course?.id,
    start: `${dayOf(day)} ${timeOf(start)}`,
    end: `${dayOf(day)} ${timeOf(end)}`,
    building: draft.building,
  };
}
