import type { Competence } from "../competences/types";

type Id = number | string;
export type Scores = Record<string, Id | null | undefined>;

/** What a pupil achieved on one day in one competence. */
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
    /** The scores that the teacher has typed, by field. Attitudes have none. */
    metrics?: Scores | null;
    /** `nh` is the score of the day, `remedi` that of a second attempt. */
    scores?: Scores | null;
  };
}

/** The scores that the teacher types for competences of one type, each with the value that it has before. */
export interface ScoringFormat {
  type: string;
  format: Record<string, unknown> & { weekly?: Record<string, unknown> };
}

export interface ScoredCompetences {
  /** Several lists, which the form shows as one. */
  competencies?: Record<string, Competence[]>;
  scoring?: ScoringFormat[];
}

/** What the scores of one semester add up to, in one course or for one attitude. */
export interface CumulativeScore {
  competency_type?: string;
  result?: Id | null;
  /** The lowest result with which a pupil passes. */
  criteria?: Id | null;
  predicated?: string | null;
  description?: { desc?: string | null } | null;
  /** The scores that the result is made of, by their kinds, such as `mid_semester`. */
  [kind: string]: unknown;
}

/**
 * Knowledge and skills stand under the name of the course's group, then the course's name, then "Pengetahuan" or
 * "Keterampilan". Attitudes ("Sikap") stand under their own names.
 */
export interface CumulativeScores {
  "Pengetahuan & Keterampilan"?: Record<string, Record<string, Record<string, CumulativeScore>>>;
  Sikap?: Record<string, CumulativeScore | null>;
}

export type Test = "mid_semester" | "end_semester" | "remedial" | "result";

/** A score of a semester's test. The service calculates the semester's result again from it. */
export interface TestScore {
  competency_type?: string;
  student_id: Id;
  score: number;
  type: Test;
  class_id?: Id | null;
  course_id?: Id | null;
  period_id?: Id | null;
}
