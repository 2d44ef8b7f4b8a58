import type { ComponentType } from "react";
import type { Choice, ExamQuestion } from "../records";
import { ChoiceQuestion } from "./ChoiceQuestion";
import { ScaleQuestion } from "./ScaleQuestion";
import { ShortAnswerQuestion } from "./ShortAnswerQuestion";

export interface QuestionProps {
  item: ExamQuestion;
  /** What the user has answered so far. */
  given: Choice[];
  /** Called with the whole answer: all options that are chosen now, not only the newest. */
  onAnswer: (choices: Choice[]) => void;
}

/** The component with which the user answers a question, by the question's `answer_type`. */
export const questionViews: Record<string, ComponentType<QuestionProps>> = {
  single_answer: ChoiceQuestion,
  yes_or_no: ChoiceQuestion,
  multiple_answer: ChoiceQuestion,
  scale: ScaleQuestion,
  open_ended: ShortAnswerQuestion,
};
