import type { Competence } from "../competences/types";

type Id = number | string;
type Scores = Record<string, number | null | undefined>;

/** What a student achieved on one day in one competence. */
export interface DailyScore {
  id: Id;
  student_id: Id;
  school_id: Id;
  class_id: Id;
  period_id: Id;
  course_id: Id;
  competency_id: Id;
  competency_title: string;
  competency_type: string;
  /** "Pengetahuan & Keterampilan" or "Sikap". */
  group_name: string;
  attempt: "first" | "remedial";
  value: {
    /** By what was asked for; attitudes have none. */
    metrics?: Scores | null;
    /** `nh` is the day's score, `remedi` that of a second attempt. */
    scores?: Scores | null;
  };
}

/** The scores that are asked for, each with the value that it has until it is typed. */
export interface ScoringFormat {
  type: string;
  format: Record<string, unknown> & { weekly?: Record<string, unknown> };
}

export interface ScoredCompetences {
  /** One after the other. */
  competencies?: Record<string, Competence[]>;
  scoring?: ScoringFormat[];
}

/** What a period's scores in one course add up to. */
export interface CumulativeScore {
  competency_type?: string;
  result?: Id | null;
  /** The least that passes. */
  criteria?: Id | null;
  predicated?: string | null;
  description?: { desc?: string | null } | null;
  /** By the kind of score. */
  [kind: string]: unknown;
}

/** By group; courses also by the name of their own group, and by theirs. */
export interface CumulativeScores {
  "Pengetahuan & Keterampilan"?: Record<string, Record<string, Record<string, CumulativeScore>>>;
  Sikap?: Record<string, CumulativeScore | null>;
}

export type Test = "mid_semester" | "end_semester" | "remedial" | "result";

/** From which the service works a period's result out anew. */
export interface TestScore {
  competency_type?: string;
  student_id: Id;
  score: number;
  type: Test;
  class_id?: Id | null;
  course_id?: Id | null;
  period_id?: Id | null;
}
