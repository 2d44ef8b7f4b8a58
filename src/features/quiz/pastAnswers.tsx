import type { ComponentType, ReactNode } from "react";
import { Box, Text } from "../../core/theme";
import { withDashes } from "../../helpers/text";
import { Options } from "./Options";
import type { ExamQuestion } from "./records";

interface PastAnswerProps {
  item: ExamQuestion;
}

const Chosen = ({ item }: PastAnswerProps) => <Options item={item} chosen={item.question_answers} color="primary" />;

/** The answer to a question without options: a typed text or a point of a scale. */
const Given = ({ item, children }: PastAnswerProps & { children?: ReactNode }) => (
  <>
    <Text variant="caption">Jawaban Anda</Text>
    <Box backgroundColor="background" borderRadius="s" padding="m">
      <Text variant="bold" color="primary">
        {item.question_answers?.[0]?.answer ?? "-"}
        {children}
      </Text>
    </Box>
  </>
);

const Point = ({ item }: PastAnswerProps) => (
  <Given item={item}>
    <Text variant="body_2" color="greyDark">{withDashes` dari ${item.scale_number}`}</Text>
  </Given>
);

/** The component that shows an answer in the history, by the question's `answer_type`. */
export const pastAnswers: Record<string, ComponentType<PastAnswerProps>> = {
  single_answer: Chosen,
  yes_or_no: Chosen,
  multiple_answer: Chosen,
  scale: Point,
  open_ended: Given,
};
