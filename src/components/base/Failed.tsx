import { Box, Text } from "../../core/theme";
import { Button } from "../Button";

/** In place of what didn't load. */
export const Failed = ({ onRetry }: { onRetry: () => void }) => (
  <Box flex={1} justifyContent="center" alignItems="center" padding="l" backgroundColor="white">
    <Text variant="body_2" textAlign="center" marginBottom="m">
      Data tidak dapat dimuat. Harap periksa jaringan internet Anda.
    </Text>
    <Button label="Coba Lagi" bgColor="primary" onPress={onRetry} />
  </Box>
);
