import { typedDecimal } from "../../../helpers/typed";
import type { ScoringParams } from "../scoring/records";
import type { MadrasahValues } from "./records";
import { aboutOf } from "./requests";

export const labelOf = (key: string) => key.replaceAll("_", " ");
export const isPredicate = (key: string) => /predicate/i.test(labelOf(key));

/** Decimals have a comma here. What is no number, or one below 0, isn't taken. */
export const typedNumber = (text: string): string | undefined => typedDecimal(text)?.replace(".", ",");

/** Names of the fields without a value. */
export const missingIn = (values: MadrasahValues): string[] =>
  Object.keys(values)
    .filter((key) => String(values[key]?.value ?? "") === "")
    .map(labelOf);

/** Nothing while it isn't known who teaches the course. */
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
