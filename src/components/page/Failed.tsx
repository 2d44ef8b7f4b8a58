import type { ServiceError } from "../../core/reads";
import { Box, Text } from "../../core/theme";
import { MainButton } from "../look/MainButton";

interface FailedProps {
  onRetry: () => void;
  what?: "Data" | "Halaman";
  /** If the service has refused the request, the user reads the service's own message. */
  error?: ServiceError | null;
  text?: string;
}

/** Shown in place of data or a page that couldn't be loaded. */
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
