import type { StudentRow } from "../students";
import type { InstructorCourse, ScoringSelection } from "./selection";

/** Who scores: by course, or by programme. */
export type UserType = "Guru" | "Tutor";

type Id = number | string;

/** Somebody's place at a school; the id is theirs in the role. */
export interface SchoolRow {
  school_id: Id;
  school_name: string;
  teacher_id?: Id;
  tutor_id?: Id;
}
export interface ClassRow {
  id: Id;
  name: string;
  class_level_id: Id;
  class_level: string;
}
export interface PeriodRow {
  id: Id;
  year_start: Id;
  year_end: Id;
  semester: string;
}
export interface ProgramRow {
  program_id: Id;
  program_name: string;
}

/** With which a class's ranking is opened. */
export interface GroupParams {
  academic: ScoringSelection;
  /** The chosen course, as the user teaches it. */
  indicator: InstructorCourse[];
  /** As whom. */
  t_id: number;
}

/** With which a student is opened. */
export interface ScoringParams extends GroupParams {
  student: StudentRow;
  school?: SchoolRow;
}

export interface DailyRankingRow extends StudentRow {
  /** 1 for the first. */
  ranking?: number | string;
  value_aggregate?: number | string | null;
}

/** A student's only score in a programme and period. */
export interface ExtracurricularReport {
  id?: number;
  value?: number | string | null;
  remarks?: string | null;
}
