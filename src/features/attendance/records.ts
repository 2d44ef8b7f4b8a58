import type { ScheduleItem } from "../evaluation";

/** What somebody holds besides lessons and programmes, as the academic service keeps it. */
export interface SchoolEvent {
  id: number;
  subject?: string;
  building?: string | null;
  location?: string | null;
  /** "YYYY-MM-DD". */
  date?: string | null;
  /** Both as "YYYY-MM-DD HH:mm:ss". */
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
  /** Who has made it. */
  by_uid?: number;
  /** A word such as "umum", "musyawarah" or "mengaji". */
  category?: string | null;
}

/** What stands in the list of a day: a schedule or an activity. */
export type Entry = SchoolEvent & Partial<Omit<ScheduleItem, keyof SchoolEvent>>;

/** Whether it is held every week: a course's lesson or a programme's meeting. */
export const isSchedule = (entry?: Entry): entry is ScheduleItem & Entry => !!(entry?.course || entry?.program);

export type Role = "teacher" | "tutor" | "staff_picket";

/** What the hub of a lesson and all that it opens are given. */
export interface ScheduleParams {
  item: ScheduleItem;
  selectedDate: Date | string;
}

/** What a phone at the gate lists: an activity's pupils, or whoever passes. */
export type Gate = "event" | "general";

/** What the list of those who take part is opened with. */
export interface ParticipantParams {
  /** Missing only for whoever passes the gate. */
  item?: Entry;
  /** The activity's own without it, else today. */
  selectedDate?: Date | string;
  /** Of an activity that is held every day. */
  isDaily?: boolean;
  /** Marking, or the way to the scores. */
  type?: "attendance" | "evaluation";
  role?: Role;
  eAttendanceURLType?: Gate;
}
