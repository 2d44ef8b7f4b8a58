import type { PageData } from "../../../core/records";
import { type Call, path } from "../../../core/request";
import type { ScoringParams } from "../scoring/records";
import { idOf } from "../students";

type Id = number | string;

/** One of the tests that a course's score is made of. */
export interface Indicator {
  assessment_id: Id;
  assessment_type: string;
  /** The test's share of the result, in percent. */
  weight: Id;
  /** The score as the user has typed it. */
  score?: string;
}

export interface GivenScore extends Omit<Indicator, "score"> {
  id: Id;
  score: Id;
}

export interface AssessmentHistory {
  guardian_reply?: string | null;
  student_assessment_scores?: GivenScore[] | null;
}

const service = { endpoint: "endpointAcademics", url: "academic/student/assessment" } as const;

export const assessmentHistory = ({ student, academic }: ScoringParams): Call<PageData<AssessmentHistory>> => ({
  ...service,
  name: "nilaiList",
  optional: "anyRefusal",
  url: path`academic/student/assessment/history?pagination=false&student_id=${idOf(student)}&course_id=${academic.mapel_id_input}`,
});

export const addScores = (): Call<AssessmentHistory> => ({ ...service, name: "add_scores", method: "post" });
export const correctScore = (): Call => ({ ...service, name: "correct_score", method: "patch" });
export const deleteScore = (): Call => ({
  ...service,
  name: "delete_score",
  method: "post",
  url: `${service.url}/delete`,
});
