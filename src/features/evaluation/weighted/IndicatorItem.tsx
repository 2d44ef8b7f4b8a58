import { RNTextInput } from "../../../components/form/RNTextInput";
import { Box, Text } from "../../../core/theme";
import { scoreLength } from "../ScoreField";
import { typedScore } from "./indicators";
import type { Indicator } from "./requests";

interface IndicatorItemProps {
  row: Pick<Indicator, "assessment_type" | "weight" | "score">;
  onChange: (score: string) => void;
}

/** A test of a course, with a field for its score. */
export const IndicatorItem = ({ row, onChange }: IndicatorItemProps) => (
  <Box flexDirection="row" alignItems="center" gap="m">
    <Pair label="Indikator" value={row.assessment_type} />
    <Pair label="Persentase" value={`${row.weight}%`} />
    <RNTextInput
      title={{ label: "Nilai" }}
      value={row.score ?? ""}
      onChangeText={(text) => onChange(typedScore(row.score, text))}
      maxLength={scoreLength(row.score)}
      showMaxLengthIndicator={false}
      keyboardType="decimal-pad"
      containerStyle={{ flex: 1, marginBottom: "s" }}
    />
  </Box>
);

const Pair = ({ label, value }: { label: string; value: string }) => (
  <Box flex={1}>
    <Text variant="caption">{label}</Text>
    <Text variant="bold">{value}</Text>
  </Box>
);
