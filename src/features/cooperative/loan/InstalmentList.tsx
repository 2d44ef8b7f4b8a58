import { Box, Text } from "../../../core/theme";
import { formatDateTime } from "../../../helpers/dates";
import { formatRp } from "../../../helpers/money";

export interface Instalment {
  amount: number;
  date: Date | string;
  paid?: boolean;
}

/** The instalments of a loan with their days. The paid ones are green. */
export const InstalmentList = ({ rows }: { rows: Instalment[] }) =>
  rows.map(({ amount, date, paid }, index) => (
    // biome-ignore lint/suspicious/noArrayIndexKey: an instalment is known by its place
    <Box key={index}>
      {index > 0 && (
        <Box width={2} height={12} backgroundColor={paid ? "success" : "grey"} style={{ marginLeft: 15 }} />
      )}
      <Box flexDirection="row" alignItems="center" gap="m">
        <Box
          width={32}
          height={32}
          borderRadius="m"
          backgroundColor={paid ? "successDark" : "greyLight"}
          alignItems="center"
          justifyContent="center"
        >
          <Text variant="smallbold" color={paid ? "white" : "text"}>
            {index + 1}
          </Text>
        </Box>
        <Text variant="bold" flex={1}>
          {formatRp(amount)}
        </Text>
        <Text variant="caption">{formatDateTime(date, "DD MMM YYYY")}</Text>
      </Box>
    </Box>
  ));
