import type { AcademicStudent } from "../../students";

/** A class that the user looks after for one semester. */
export interface HomeroomClass {
  school_id: number;
  school_name: string;
  class_id: number;
  class_name: string;
  academic_period_id: number;
  /** "2026/2027 Ganjil". */
  academic_period_name: string;
  teacher_id: number;
  teacher_name: string;
}

/** The parameters of the homeroom screens about one pupil. */
export interface HomeroomParams {
  homeroom: HomeroomClass;
  student: AcademicStudent;
}

/**
 * A homeroom teacher scores each pupil in an evaluation that the schools call LKS: under a theme, for a month or for a
 * semester.
 */
export type LksKind = "monthly" | "semester";

export interface LksEvaluation {
  id: number;
  score_for: LksKind;
  score?: number | string | null;
  /** 1 to 12, only in a monthly evaluation. */
  period_month?: number | string;
  period_year?: number | string;
  period_year_start?: number | string;
  period_year_end?: number | string;
  period_semester?: string;
  period_id: number;
  /** Missing if the teacher has named the theme. */
  lks_id?: number | null;
  lks_name?: string;
  description?: string | null;
  /** The address of a photo. */
  image?: string | null;
  student_name: string;
  school_id: number;
  class_level_id: number;
}

export interface LksTheme {
  id: number | string;
  name: string;
}
