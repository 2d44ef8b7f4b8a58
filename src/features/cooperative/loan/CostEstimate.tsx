import { Divider } from "../../../components/look/Divider";
import { Box, Text } from "../../../core/theme";
import { formatDateTime } from "../../../helpers/dates";
import { formatRp } from "../../../helpers/money";
import { InstalmentList } from "./InstalmentList";
import type { LoanSettings, LoanTenure } from "./records";
import { dueDates, estimate } from "./rules";

interface CostEstimateProps {
  amount: number;
  months: number;
  rate?: LoanTenure;
  provision?: LoanSettings["provision"];
}

/** What a loan would cost, with its instalments and their days. */
export function CostEstimate({ amount, months, rate, provision: rule }: CostEstimateProps) {
  const { admin, provision, interest, total, instalments } = estimate(amount, months, rate, rule);
  const today = new Date();
  const dates = dueDates(today, months);
  const margin = Number(Number(rate?.margin ?? 0).toFixed(4)) || 0;
  const lines: [string, number][] = [
    ["Jumlah", amount],
    ...(rate ? [[`Bunga ${margin}% per bulan`, interest] as [string, number]] : []),
    ["Biaya admin (1x)", admin],
    ["Biaya provision (1x)", provision],
  ];
  return (
    <Box gap="s">
      <Text variant="caption">{formatDateTime(today, "dddd, DD MMM YYYY")}</Text>
      <Divider />
      {lines.map(([name, value]) => (
        <Box key={name} flexDirection="row" justifyContent="space-between" gap="m">
          <Text variant="body_2" flexShrink={1}>
            {name}
          </Text>
          <Text variant="body_2">{formatRp(value)}</Text>
        </Box>
      ))}
      <Divider />
      <Box flexDirection="row" justifyContent="space-between" gap="m">
        <Text variant="bold">Total</Text>
        <Text variant="bold" color="primary">
          {formatRp(total)}
        </Text>
      </Box>
      <Text variant="title_2">Estimasi Cicilan</Text>
      <InstalmentList rows={dates.map((date, index) => ({ date, amount: instalments[index] ?? 0 }))} />
    </Box>
  );
}
