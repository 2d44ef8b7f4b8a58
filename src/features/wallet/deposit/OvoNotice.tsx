import { Animation } from "../../../components/look/Animation";
import { Box, Text } from "../../../core/theme";

/** The payment waits in another application. */
export const OvoNotice = () => (
  <Box alignItems="center" marginTop="m">
    <Animation name="waiting" width="80%" />
    <Text variant="bold" textAlign="center">
      Silahkan cek notifikasi aplikasi OVO anda
    </Text>
    <Text variant="body_2" textAlign="center" marginTop="s">
      Pembayaran akan expired dalam 1 menit
    </Text>
  </Box>
);
