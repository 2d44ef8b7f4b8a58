import { Button } from "../../../components/look/Button";
import type { useQuery } from "../../../core/queries";
import { Box, Text } from "../../../core/theme";

/** Says that the price of gold is missing. Without it the zakat on wealth can't be worked out. */
export function GoldNotice({ rate }: { rate: Pick<ReturnType<typeof useQuery>, "data" | "error" | "refetch"> }) {
  if (rate.data) return null;
  if (!rate.error) return <Text variant="small">Harga emas sedang dimuat.</Text>;
  return (
    <Box gap="s">
      <Text variant="small">Harga emas tidak dapat dimuat.</Text>
      <Button label="Coba Lagi" secondary onPress={() => rate.refetch()} />
    </Box>
  );
}
