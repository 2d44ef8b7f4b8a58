import { Box, Text } from "../../../core/theme";
import { toMoney } from "../../../helpers/money";

/** The parts of a sum. */
export const Breakdown = ({ rows }: { rows: { name?: string; amount: number }[] }) => (
  <Box gap="s" paddingVertical="s">
    {rows.map(({ name, amount }, index) => (
      // biome-ignore lint/suspicious/noArrayIndexKey: two rows may say the same
      <Box key={index} flexDirection="row" gap="m">
        <Text variant="body_2" flex={1}>
          {name}
        </Text>
        <Text variant="bold">{toMoney(amount)}</Text>
      </Box>
    ))}
  </Box>
);
