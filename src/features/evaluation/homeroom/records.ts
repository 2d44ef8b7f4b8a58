import type { AcademicStudent } from "../../students";

/** A class that the user looks after for one half of a school year. */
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

/** What a homeroom's screens about one student are opened with. */
export interface HomeroomParams {
  homeroom: HomeroomClass;
  student: AcademicStudent;
}

/** What LKS scores are given for: a month's work under a theme, or that of half a year. */
export type LksKind = "monthly" | "semester";

export interface LksEvaluation {
  id: number;
  score_for: LksKind;
  score?: number | string | null;
  /** From 1, of a monthly one. */
  period_month?: number | string;
  period_year?: number | string;
  period_year_start?: number | string;
  period_year_end?: number | string;
  period_semester?: string;
  period_id: number;
  /** Missing for a theme of the teacher's own. */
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
