import type { ScheduleItem } from "../evaluation";

/** A school where the user is a picket officer: staff on duty who check that each lesson is really held. */
export interface PicketSchool {
  school_id: number;
  school_name: string;
  /** What the officer may check at this school: 1 means yes. */
  role?: Partial<Record<Duty, number | string>>;
}

/** What an officer checks: "sekolah" stands for lessons, "program" for the meetings of programmes. */
export type Duty = "sekolah" | "program";

/** A lesson in the list of one day, with the officers' reports about it. */
export interface PicketLesson extends ScheduleItem {
  course_daily_reports?: { picket_user_name: string; created_on: string }[];
}

/** A programme's meeting in the list of one day, with the officers' reports about it. */
export interface PicketMeeting extends ScheduleItem {
  program_id: number;
  program_name: string;
  program_activities?: { picket_officer_name: string }[];
}

export interface Teacher {
  id: number;
  name: string;
}

export interface Tutor {
  tutor_id: number;
  name: string;
}

export interface EventCategory {
  id: number;
  name: string;
  /** 1 for the category that is chosen when the list opens. */
  default?: number;
}

/** A report that an officer has sent, as the history shows it. */
export interface PicketReport {
  id: number;
  created_on: string;
  school_name: string;
  course_name?: string;
  program_name?: string;
  teacher_name?: string;
  tutor_name?: string;
  class_level_name?: string;
  class_name?: string;
}
