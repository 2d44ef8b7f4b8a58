/**
 * The words of this feature. Teachers give the lessons of a course. Tutors lead the meetings of a programme, such as
 * scouting. Everything else that pupils attend is an activity; some names in the code say event. A picket officer
 * checks every day whether the lessons are held. A gate, or station, is a phone that an institution uses only to take
 * attendance, for example at its entrance.
 */
import type { ScheduleItem } from "../evaluation";

/** An activity, as the academic service sends it. */
export interface SchoolEvent {
  id: number;
  subject?: string;
  building?: string | null;
  location?: string | null;
  /** "YYYY-MM-DD". */
  date?: string | null;
  /** `start` and `end` are "YYYY-MM-DD HH:mm:ss". */
  start?: string | null;
  end?: string | null;
  school_id?: number;
  school_name?: string | null;
  dormitory_id?: number;
  dormitory_name?: string | null;
  class_id?: number;
  class?: string | null;
  course_id?: number;
  type?: "dorm" | "school" | "other";
  /** The id of the user who has made the activity. */
  by_uid?: number;
  /** A word such as "umum", "musyawarah" or "mengaji". */
  category?: string | null;
}

/** A row in the list of a day: a lesson, a meeting or an activity. */
export type Entry = SchoolEvent & Partial<Omit<ScheduleItem, keyof SchoolEvent>>;

/** Whether an entry is a lesson or a meeting, which stand in the weekly timetable, and not an activity. */
export const isSchedule = (entry?: Entry): entry is ScheduleItem & Entry => !!(entry?.course || entry?.program);

export type Role = "teacher" | "tutor" | "staff_picket";

/** The parameters of the screens about one lesson or meeting. */
export interface ScheduleParams {
  item: ScheduleItem;
  selectedDate: Date | string;
}

/** The pupils whom a gate lists: those of an activity ("event"), or everybody who passes ("general"). */
export type Gate = "event" | "general";

/** The parameters of the screen that lists pupils, to be marked or scored. */
export interface ParticipantParams {
  /** Missing only in the list of everybody who passes a gate. */
  item?: Entry;
  /** By default the activity's own day, or today if it has none. */
  selectedDate?: Date | string;
  /** Whether the item is an activity that is held every day. */
  isDaily?: boolean;
  /** Whether the user marks the pupils, or goes on to their scores. */
  type?: "attendance" | "evaluation";
  role?: Role;
  eAttendanceURLType?: Gate;
}
