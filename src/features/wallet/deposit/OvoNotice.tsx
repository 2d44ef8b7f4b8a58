import { Animation } from "../../../components/look/Animation";
import { Box, Text } from "../../../core/theme";

/** Tells the user to go on in the OVO application, where the payment waits for them. */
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
