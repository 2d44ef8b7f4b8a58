import type { StudentRow } from "../students";
import type { InstructorCourse, ScoringSelection } from "./selection";
import type { SchoolRow } from "./steps";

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
