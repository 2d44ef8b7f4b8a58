import { Box, type Color } from "../../core/theme";
import { Button } from "../look/Button";

interface AnswersProps {
  label: string;
  onPress: () => void;
  onBack: () => void;
  loading?: boolean;
  color?: Color;
}

/** The two buttons at the end of a sheet: one goes back, the other does what the sheet is for. */
export const Answers = ({ label, onPress, onBack, loading, color = "primary" }: AnswersProps) => (
  <Box flexDirection="row" gap="s" marginTop="s">
    <Button label="Kembali" secondary onPress={onBack} containerStyle={{ flex: 1 }} />
    <Button label={label} bgColor={color} loading={loading} onPress={onPress} containerStyle={{ flex: 1 }} />
  </Box>
);
