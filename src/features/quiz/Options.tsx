import { Row } from "../../components/look/Row";
import { type Color, inkFor } from "../../core/theme";
import { sameId } from "../../helpers/choice";
import { optionText } from "./answers";
import type { Choice, ExamQuestion, ExamQuestionOption } from "./records";

interface OptionsProps {
  item: ExamQuestion;
  chosen?: Choice[] | null;
  /** The text colour of the options that aren't chosen. */
  color?: Color;
  single?: boolean;
  onPress?: (option: ExamQuestionOption) => void;
}

/** All options of a question. The chosen ones are filled with colour. */
export const Options = ({ item, chosen, color = "black", single, onPress }: OptionsProps) =>
  item.exam_question_options?.map((option) => {
    const checked = !!chosen?.some(({ question_option_id }) => sameId(question_option_id, option.id));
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
