import type { ScheduleItem } from "../evaluation";

/** A school at which somebody is a picket officer. */
export interface PicketSchool {
  school_id: number;
  school_name: string;
  /** What they may check there: 1 for yes. */
  role?: Partial<Record<Duty, number | string>>;
}

/** The checking of lessons, and of programmes. */
export type Duty = "sekolah" | "program";

/** A lesson of the day that its list is of, with what officers have written about it. */
export interface PicketLesson extends ScheduleItem {
  course_daily_reports?: { picket_user_name: string; created_on: string }[];
}

/** The same of a programme's meeting. */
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
  /** 1 for the one that is chosen at first. */
  default?: number;
}

/** What a report has sent, as the histories list it. */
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
