import { useState } from "react";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { BackButton } from "../../../components/page/BackButton";
import { FormPage } from "../../../components/page/FormPage";
import { goBack } from "../../../core/navigation";
import { Box, Text } from "../../../core/theme";
import { useUser } from "../../../core/user";
import { ResetPassword } from "../ResetPassword";

/** Has the service send a new password to the signed-in user's own e-mail address. */
export default function ForgotPassword() {
  const { user } = useUser();
  const [account] = useState(user?.email ?? "");
  const { top } = useSafeAreaInsets();
  return (
    <Box flex={1} backgroundColor="white" style={{ paddingTop: top }}>
      <BackButton />
      <FormPage>
        <Text variant="body_2">
          Password baru akan dikirimkan ke Email & Whatsapp yang Anda gunakan untuk mendaftar.
        </Text>
        <ResetPassword account={account} onDone={goBack} />
      </FormPage>
    </Box>
  );
}
