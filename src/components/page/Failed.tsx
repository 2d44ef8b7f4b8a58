import { Box, Text } from "../../core/theme";
import { Button } from "../look/Button";

interface FailedProps {
  onRetry: () => void;
  what?: "Data" | "Halaman";
  text?: string;
}

/** In place of what didn't load. */
export const Failed = ({
  onRetry,
  what = "Data",
  text = `${what} tidak dapat dimuat. Harap periksa jaringan internet Anda.`,
}: FailedProps) => (
  <Box flex={1} justifyContent="center" alignItems="center" padding="l" backgroundColor="white">
    <Text variant="body_2" textAlign="center" marginBottom="m">
      {text}
    </Text>
    <Button label="Coba Lagi" bgColor="primary" onPress={onRetry} />
  </Box>
);
