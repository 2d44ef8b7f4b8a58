import { typedDecimal } from "../../../helpers/typed";
import type { ScoringParams } from "../scoring/records";
import { idOf } from "../students";
import type { AssessmentHistory, Indicator } from "./requests";

export const indicatorsOf = ({ indicator: [course] }: ScoringParams): Indicator[] =>
  (course?.course_assessments ?? []).map(({ id, type, weight }) => ({
    assessment_id: id,
    assessment_type: type,
    weight,
  }));

export const isScored = (history: AssessmentHistory | undefined, { assessment_id }: Indicator): boolean =>
  !!history?.student_assessment_scores?.some((given) => String(given.assessment_id) === String(assessment_id));

/**
 * What a score's field holds after the user has typed `text`: at most 100, and the same as `before` if that is no
 * number.
 */
export const typedScore = (before = "", text = ""): string =>
  Number(typedDecimal(text)) > 100 ? "100" : (typedDecimal(text) ?? before);

export const scoresBody = ({ student, academic, t_id }: ScoringParams, rows: Indicator[]) => ({
  school_id: academic.school_id_input,
  student_id: idOf(student),
  class_id: academic.class_id_input,
  academic_period_id: academic.year_id_input,
  course_id: academic.mapel_id_input,
  teacher_id: t_id,
  scores: rows.filter(({ score }) => score),
});
