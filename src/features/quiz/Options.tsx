import { Row } from "../../components/look/Row";
import { type Color, inkFor } from "../../core/theme";
import { optionText } from "./answers";
import type { Choice, ExamQuestion, ExamQuestionOption } from "./records";

interface OptionsProps {
  item: ExamQuestion;
  chosen?: Choice[] | null;
  /** Of the options that aren't chosen. */
  color?: Color;
  single?: boolean;
  onPress?: (option: ExamQuestionOption) => void;
}

/** All that one can choose from, with what was chosen filled. */
export const Options = ({ item, chosen, color = "black", single, onPress }: OptionsProps) =>
  item.exam_question_options?.map((option) => {
    const checked = !!chosen?.some(({ question_option_id }) => question_option_id === option.id);
    return (
      <Row
        key={option.id}
        title={optionText(option.option_text)}
        titleVariant="bold"
        minHeight={50}
        borderRadius="s"
        backgroundColor={checked ? "primary" : "background"}
        color={checked ? inkFor("primary") : color}
        checked={checked}
        single={single}
        onPress={onPress && (() => onPress(option))}
      />
    );
  });
