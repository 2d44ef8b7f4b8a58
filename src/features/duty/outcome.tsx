import { RadioButton } from "../../components/form/RadioButton";
import { RNTextInput } from "../../components/form/RNTextInput";
import { Box, Text } from "../../core/theme";
import type { Report } from "./report";

const outcomes = [
  { status: 1, title: "Sukses" },
  { status: 0, title: "Gagal" },
] as const;

interface OutcomeProps {
  status: Report["status"];
  onChange: (status: Report["status"]) => void;
}

export const Outcome = ({ status, onChange }: OutcomeProps) => (
  <Box>
    <Text variant="subtitle_2">Status</Text>
    <Box flexDirection="row" accessibilityRole="radiogroup">
      {outcomes.map((one) => (
        <RadioButton
          key={one.title}
          title={one.title}
          color="primary"
          active={one.status === status}
          onPress={() => onChange(one.status)}
        />
      ))}
    </Box>
  </Box>
);

interface NotesProps {
  value: string;
  onChange: (notes: string) => void;
  /** True for a failure, which has to be explained. */
  required: boolean;
}

export const Notes = ({ value, onChange, required }: NotesProps) => (
  <RNTextInput
    title={{ label: "Catatan", type: required ? "require" : "optional" }}
    placeholder="Masukkan keterangan anda"
    value={value}
    onChangeText={onChange}
    numberOfLines={2}
    style={{ height: 75 }}
  />
);
