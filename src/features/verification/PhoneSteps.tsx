import { useState } from "react";
import { Button } from "../../components/look/Button";
import { ButtonRow } from "../../components/look/ButtonRow";
import { FadeIn } from "../../components/look/FadeIn";
import { Icons } from "../../components/look/Icons";
import { Container } from "../../components/page/Container";
import { showToast } from "../../core/messages";
import { Box, Text } from "../../core/theme";
import { useUser } from "../../core/user";
import { useSendOnce } from "../../core/useSendOnce";
import { useThere } from "../../core/useThere";
import { ContactModal } from "./ContactModal";
import { FullWindow } from "./FullWindow";
import { introScreens } from "./introScreens";
import { phoneLink } from "./requests";

interface PhoneStepsProps {
  introducing: boolean;
  setIntroducing: (introducing: boolean) => void;
  dismiss: () => void;
}

/** The window that verifies a phone number: first it explains why, then a button sends the link. */
export default function PhoneSteps({ introducing, setIntroducing, dismiss }: PhoneStepsProps) {
  const { user } = useUser();
  if (user?.verification)
    return (
      <FullWindow onClose={dismiss}>
        <Text variant="body_2" textAlign="center">
          Nomor HP Anda telah berhasil diverifikasi.
        </Text>
        <Button label="Kembali" secondary onPress={dismiss} />
      </FullWindow>
    );
  if (introducing)
    return (
      <Container safeAreaEdges={["top"]}>
        <introScreens.IntroPhoneVerif setFinish={setIntroducing} onCancel={dismiss} />
      </Container>
    );
  return <SendLink phone={user?.phone} dismiss={dismiss} />;
}

function SendLink({ phone = "", dismiss }: { phone?: string; dismiss: () => void }) {
  const there = useThere();
  const [asking, setAsking] = useState(false);
  const [send, sending] = useSendOnce();
  const submit = () =>
    send(phoneLink(), () => {
      if (there.current) dismiss();
      setTimeout(() => showToast("Pesan verifikasi telah dikirim ke nomor WA Anda."), 500);
    });
  return (
    <FullWindow onClose={dismiss}>
      <FadeIn duration={300} style={{ alignItems: "center", gap: 16 }}>
        <Text variant="body_2" textAlign="center">
          Kami akan mengirimkan link verifikasi ke nomor WA dan/atau SMS ke nomor yang Anda gunakan untuk mendaftar.
        </Text>
        <Text variant="body_2">Nomor Anda:</Text>
        <Text fontFamily="Asap-Bold" fontSize={24}>{`+${phone}`}</Text>
        <Box
          flexDirection="row"
          alignItems="center"
          gap="s"
          padding="s"
          marginHorizontal="s"
          borderRadius="s"
          style={{ backgroundColor: "#aca3" }}
        >
          <Icons.Feather name="info" size={16} color="#666" />
          <Text variant="body_2" flexShrink={1} style={{ color: "#666" }}>
            Jika nomor Anda tidak sesuai, silahkan hubungi Admin.
          </Text>
        </Box>
        <ButtonRow gap="m" alignSelf="stretch">
          <Button label="Hubungi Admin" secondary onPress={() => setAsking(true)} />
          <Button label="Kirim" loading={sending} onPress={submit} />
        </ButtonRow>
      </FadeIn>
      <ContactModal show={asking} setShow={setAsking} />
    </FullWindow>
  );
}
