import { Box, Text } from "../../../core/theme";
import { rupiah, toMoney } from "../../../helpers/money";
import type { BillLine } from "./requests";

/** How much of a bill is paid. */
export function Progress({ line: { payment_amount, bill_amount } }: { line: BillLine }) {
  const share = rupiah(bill_amount) ? Math.min(100, (rupiah(payment_amount) / rupiah(bill_amount)) * 100) : 0;
  return (
    <Box marginTop="s" gap="xs">
      <Box height={8} borderRadius="s" backgroundColor="grey" overflow="hidden">
        <Box height={8} width={`${share}%`} backgroundColor="success" />
      </Box>
      <Text variant="caption">
        {`Terbayar : ${toMoney(rupiah(payment_amount))}`}
        <Text variant="overline" color="greyText">{` / ${toMoney(rupiah(bill_amount))}`}</Text>
      </Text>
    </Box>
  );
}
