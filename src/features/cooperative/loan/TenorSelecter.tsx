import { Slider } from "../../../components/form/Slider";
import { Box, Text } from "../../../core/theme";
import { formatDateTime } from "../../../helpers/dates";
import { dueDates, MAX_MONTH } from "./rules";

interface TenorSelecterProps {
  selectedMonth: number;
  /** The slider's position, which may lie between the months that can be chosen. */
  position?: number;
  setSelectedMonth: (month: number) => void;
  maximumMonth?: number;
  minimumMonth?: number;
}

/** Chooses for how many months a loan runs, and shows the days of its first and last instalment. */
export function TenorSelecter({
  selectedMonth,
  position = selectedMonth,
  setSelectedMonth,
  ...ends
}: TenorSelecterProps) {
  const { maximumMonth = MAX_MONTH, minimumMonth = 1 } = ends;
  const dates = dueDates(new Date(), selectedMonth);
  return (
    <Box gap="s">
      <Text variant="bold">{`Lama Pinjaman ( ${selectedMonth} Bulan )`}</Text>
      <Box flexDirection="row" gap="s">
        {(["Cicilan pertama pada", "Cicilan terakhir pada"] as const).map((label, index) => (
          <Box key={label} flex={1} backgroundColor="greyLighter" borderRadius="s" padding="s">
            <Text variant="caption">{label}</Text>
            <Text variant="bold">{formatDateTime(dates.at(-index), "DD MMM YYYY") || "-"}</Text>
          </Box>
        ))}
      </Box>
      <Slider
        label="Lama Pinjaman"
        value={position}
        minimum={minimumMonth}
        maximum={maximumMonth}
        step={1}
        onChange={setSelectedMonth}
      />
    </Box>
  );
}
