import { Icons } from "../../../components/look/Icons";
import { Box, inks, Text } from "../../../core/theme";

/** Tells the guardian that some scores can be tapped. */
export const Hint = () => (
  <Box flexDirection="row" alignItems="center" gap="s" padding="s" borderRadius="s" backgroundColor="primaryLightest">
    <Icons.Feather name="info" size={20} color={inks.primary} />
    <Text variant="caption" flex={1}>
      Tekan item untuk melihat detail atau deskripsi penilaian.
    </Text>
  </Box>
);
