import { Tap } from "../../../components/look/Tap";
import { Box, type Color, inkFor, Text } from "../../../core/theme";
import { formatDateTime } from "../../../helpers/dates";
import { formatRp, rupiah } from "../../../helpers/money";
import type { LoanRecord } from "./records";

export const kindOf = ({ trx_type }: Pick<LoanRecord, "trx_type">) =>
  trx_type === "purchase" ? "Kredit Barang" : "Pinjaman Uang";

/** The text and the colour of the strip at the lower edge of a card. */
export type CardState = { text: string; color: Color } | undefined;

interface LoanCardProps {
  loan: LoanRecord;
  state: CardState;
  onPress: () => void;
}

export const LoanCard = ({ loan, state, onPress }: LoanCardProps) => (
  <Tap onPress={onPress}>
    <Box borderRadius="s" overflow="hidden" borderWidth={1} borderColor={state?.color ?? "grey"}>
      <Box flexDirection="row" flexWrap="wrap" justifyContent="space-between" gap="m" padding="m">
        <Box flex={1} minWidth={112}>
          <Text variant="bold">{kindOf(loan)}</Text>
          <Text variant="caption" numberOfLines={2}>
            {loan.reason}
          </Text>
          <Text variant="title_2">{formatRp(rupiah(loan.amount))}</Text>
        </Box>
        <Text variant="caption">{formatDateTime(loan.trx_date, "DD MMM YYYY")}</Text>
      </Box>
      {state && (
        <Box backgroundColor={state.color} padding="xs">
          <Text variant="smallbold" textAlign="center" color={inkFor(state.color)}>
            {state.text}
          </Text>
        </Box>
      )}
    </Box>
  </Tap>
);
