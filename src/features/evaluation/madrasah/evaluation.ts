import { typedDecimal } from "../../../helpers/typed";
import type { ScoringParams } from "../scoring/records";
import type { MadrasahValues } from "./records";
import { aboutOf } from "./requests";

export const labelOf = (key: string) => key.replaceAll("_", " ");
export const isPredicate = (key: string) => /predicate/i.test(labelOf(key));

/**
 * A typed number, with a comma for decimals, as this service wants it. Undefined if the text is no number, or one below
 * 0.
 */
export const typedNumber = (text: string): string | undefined => typedDecimal(text)?.replace(".", ",");

/** Names of the fields without a value. */
export const missingIn = (values: MadrasahValues): string[] =>
  Object.keys(values)
    .filter((key) => String(values[key]?.value ?? "") === "")
    .map(labelOf);

/** What is sent to save the scores, or undefined if the course, and so its teacher, isn't known. */
export function madrasahBody(params: ScoringParams, values: MadrasahValues, teacher_notes: string) {
  const [course] = params.indicator;
  return (
    course && {
      ...aboutOf(params),
      teacher_id: course.teacher_id,
      teacher_name: course.teacher_name,
      teacher_notes,
      values,
      values_in_number: values.score_student?.value,
      values_in_predicate: values.score_predicate?.value,
    }
  );
}
