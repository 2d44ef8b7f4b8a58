import { Button } from "../../../components/look/Button";
import type { useQuery } from "../../../core/queries";
import { Box, Text } from "../../../core/theme";

/** Says why there is no amount yet: wealth is worked out with the price of gold. */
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
