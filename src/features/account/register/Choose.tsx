import { useState } from "react";
import { StyleSheet } from "react-native";
import TextFormInput from "../../../components/form/TextFormInput";
import { Animation } from "../../../components/look/Animation";
import { MainButton } from "../../../components/look/MainButton";
import { FormPage } from "../../../components/page/FormPage";
import type { ScreenProps } from "../../../components/page/routes";
import { Text } from "../../../core/theme";
import { ForgotPasswordModal } from "../ForgotPasswordModal";
import { Link } from "../Link";
import { type KnownAccount, signUp } from "../requests";
import { useAttempt } from "../useAttempt";
import { useRegistered } from "./form";

/**
 * The last step of the registration for a number that has an account already. The user joins the institution by the
 * password of that account.
 */
export default function Choose({ route }: ScreenProps<{ data: KnownAccount & { app_code: string } }>) {
  const { data } = route.params;
  const [password, setPassword] = useState("");
  const [forgotten, setForgotten] = useState(false);
  const { attempt, sending } = useAttempt();
  const registered = useRegistered(false);
  const submit = () => attempt(signUp({ ...data, password }), registered);
  return (
    <>
      <FormPage>
        <Animation name="ws1" width="100%" height="100%" style={styles.behind} />
        <Text variant="body_1">Selamat datang kembali,</Text>
        <Text variant="hero" lineHeight={30} accessibilityRole="header">
          {data.name}
        </Text>
        <Text variant="body_2">Silahkan masukkan password Anda untuk melanjutkan.</Text>
        <TextFormInput
          label="Password"
          secure
          outerOnChange={setPassword}
          autoComplete="current-password"
          textContentType="password"
        />
        <Link label="Saya lupa password." onPress={() => setTimeout(() => setForgotten(true), 500)} />
        <MainButton label="Lanjutkan" loading={sending} onPress={submit} />
      </FormPage>
      <ForgotPasswordModal show={forgotten} setShow={setForgotten} />
    </>
  );
}

// Pale, so that the texts over it can be read.
const styles = StyleSheet.create({ behind: { ...StyleSheet.absoluteFill, opacity: 0.15 } });
