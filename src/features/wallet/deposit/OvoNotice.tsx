import { Animation } from "../../../components/look/Animation";
import { SCREEN_WIDTH } from "../../../core/screen";
import { Box, Text } from "../../../core/theme";

const side = 0.8 * Math.min(SCREEN_WIDTH, 420);

/** The payment waits in another application. */
export const OvoNotice = () => (
  <Box alignItems="center" marginTop="m">
    <Animation name="waiting" width={side} height={side} />
    <Text variant="bold" textAlign="center">
      Silahkan cek notifikasi aplikasi OVO anda
    </Text>
    <Text variant="body_2" textAlign="center" marginTop="s">
      Pembayaran akan expired dalam 1 menit
    </Text>
  </Box>
);
