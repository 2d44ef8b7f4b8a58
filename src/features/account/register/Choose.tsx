import { useState } from "react";
import { StyleSheet } from "react-native";
import TextFormInput from "../../../components/form/TextFormInput";
import { Animation } from "../../../components/look/Animation";
import { Button } from "../../../components/look/Button";
import { FormPage } from "../../../components/page/FormPage";
import type { ScreenProps } from "../../../components/page/routes";
import { Text } from "../../../core/theme";
import { useSend } from "../../../core/useSend";
import { ForgotPasswordModal } from "../ForgotPasswordModal";
import { Link } from "../Link";
import { type KnownAccount, signUp } from "../requests";
import { useRegistered } from "./form";

/** Somebody who has an account joins the institution with that account's password. */
export default function Choose({ route }: ScreenProps<{ data: KnownAccount & { app_code: string } }>) {
  const { data } = route.params;
  const [password, setPassword] = useState("");
  const [forgotten, setForgotten] = useState(false);
  const [send, sending] = useSend();
  const registered = useRegistered(false);
  const submit = () => send(signUp({ ...data, password }), registered);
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
        <Button label="Lanjutkan" bgColor="primary" loading={sending} onPress={submit} />
      </FormPage>
      <ForgotPasswordModal show={forgotten} setShow={setForgotten} />
    </>
  );
}

// Pale enough to be read over.
const styles = StyleSheet.create({ behind: { ...StyleSheet.absoluteFill, opacity: 0.15 } });
