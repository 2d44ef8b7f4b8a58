/** The texts that lists show of a lecture, and what is sent to make one. */
import { dayOf, formatDateTime } from "../../helpers/dates";
import type { Lecture, LectureCourse, StudyProgramme } from "./records";

/** The subject without its last ten characters, which repeat the date. */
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
  /**
   * When the lecture begins and ends; only the time of day counts. Until the user chooses one of them, both are now.
   */
  times?: { start: Date; end: Date };
  major?: StudyProgramme;
  course?: LectureCourse;
  online_type: "online" | "offline";
  platform?: string;
  building: string;
}

const timeOf = (date: Date) => formatDateTime(date, "HH:mm:ss");

/** What is sent to make a lecture, or undefined if it would end before it begins. */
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
