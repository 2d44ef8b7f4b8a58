import { useNavigationState } from "@react-navigation/native";
import { useState } from "react";
import { Image, StyleSheet } from "react-native";
import type { Edge } from "react-native-safe-area-context";
import { Button } from "../../../components/look/Button";
import { ButtonRow } from "../../../components/look/ButtonRow";
import { MainButton } from "../../../components/look/MainButton";
import { BackButton } from "../../../components/page/BackButton";
import { Container } from "../../../components/page/Container";
import { BRANCH_APP_DATA } from "../../../core/branchConfig";
import { useAppSelector } from "../../../core/store";
import { Box, Text } from "../../../core/theme";
import { useAppVersion } from "../../../core/version";
import { LOGO } from "../../../settings/app";
import { Login as SignIn } from "../Login";
import { RegisterModal } from "../RegisterModal";

/** Welcomes a user who isn't signed in. From here they can sign in or register. */
export default function Login() {
  const { app_name } = useAppSelector(({ main }) => main.pesantren) ?? BRANCH_APP_DATA;
  const version = useAppVersion();
  const overAnother = useNavigationState(({ index }) => index > 0);
  const [signingIn, setSigningIn] = useState(false);
  const [registering, setRegistering] = useState(false);
  return (
    <Container safeAreaEdges={edges}>
      {overAnother && <BackButton />}
      <Box flex={1} justifyContent="center" gap="l" padding="m">
        <Image source={LOGO.square} style={styles.logo} accessibilityIgnoresInvertColors />
        <Text variant="title_1" textAlign="center" accessibilityRole="header">
          {`Selamat datang di ${BRANCH_APP_DATA.app_name}!`}
        </Text>
        <ButtonRow gap="m">
          <MainButton label="Masuk" onPress={() => setSigningIn(true)} />
          <Button label="Buat Akun" secondary onPress={() => setRegistering(true)} />
        </ButtonRow>
      </Box>
      <Text variant="subtitle_2" textAlign="center">
        {app_name}
      </Text>
      <Text variant="caption" textAlign="center" marginBottom="m">
        Versi {version}
      </Text>
      <SignIn show={signingIn} setShow={setSigningIn} />
      <RegisterModal show={registering} setShow={setRegistering} />
    </Container>
  );
}

const edges: Edge[] = ["top", "bottom"];
// The logo shrinks if the window is low.
const styles = StyleSheet.create({
  logo: { width: 200, height: 200, flexShrink: 1, resizeMode: "contain", alignSelf: "center" },
});
