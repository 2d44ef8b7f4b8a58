import type { Color } from "../../core/theme";
import { Button } from "../look/Button";
import { ButtonRow } from "../look/ButtonRow";

interface AnswersProps {
  label: string;
  onPress: () => void;
  onBack: () => void;
  loading?: boolean;
  disabled?: boolean;
  color?: Color;
}

/** The two buttons at the end of a sheet: one goes back, the other does what the sheet is for. */
export const Answers = ({ onBack, color = "primary", ...button }: AnswersProps) => (
  <ButtonRow marginTop="s">
    <Button label="Kembali" secondary onPress={onBack} />
    <Button bgColor={color} {...button} />
  </ButtonRow>
);
