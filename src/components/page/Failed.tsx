import type { ServiceError } from "../../core/reads";
import { Box, Text } from "../../core/theme";
import { MainButton } from "../look/MainButton";

interface FailedProps {
  onRetry: () => void;
  what?: "Data" | "Halaman";
  /** What a service said when it refused is told in its own words. */
  error?: ServiceError | null;
  text?: string;
}

/** In place of what didn't load. */
export const Failed = ({
  onRetry,
  what = "Data",
  error,
  text = (error?.refused && error.message) || `${what} tidak dapat dimuat. Harap periksa jaringan internet Anda.`,
}: FailedProps) => (
  <Box flex={1} justifyContent="center" alignItems="center" padding="l" backgroundColor="white">
    <Text variant="body_2" textAlign="center" marginBottom="m">
      {text}
    </Text>
    <MainButton label="Coba Lagi" onPress={onRetry} />
  </Box>
);
