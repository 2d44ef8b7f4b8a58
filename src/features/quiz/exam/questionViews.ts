import type { ComponentType } from "react";
import type { Choice, ExamQuestion } from "../records";
import { ChoiceQuestion } from "./ChoiceQuestion";
import { ScaleQuestion } from "./ScaleQuestion";
import { ShortAnswerQuestion } from "./ShortAnswerQuestion";

export interface QuestionProps {
  item: ExamQuestion;
  given: Choice[];
  /** Takes all of the answer, not only what is new. */
  onAnswer: (choices: Choice[]) => void;
}

/** How a question is answered, by its `answer_type`. */
export const questionViews: Record<string, ComponentType<QuestionProps>> = {
  single_answer: ChoiceQuestion,
  yes_or_no: ChoiceQuestion,
  multiple_answer: ChoiceQuestion,
  scale: ScaleQuestion,
  open_ended: ShortAnswerQuestion,
};
