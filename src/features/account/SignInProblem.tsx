import { useRef } from "react";
import { Button } from "../../components/look/Button";
import { ButtonRow } from "../../components/look/ButtonRow";
import { MainButton } from "../../components/look/MainButton";
import { Modal } from "../../components/window/Modal";
import { Box, Text } from "../../core/theme";

interface SignInProblemProps {
  text?: string;
  busy: boolean;
  onClose: () => void;
  onRegister: () => void;
}

/** Says why the sign-in has failed. A user without an account can register at once. */
export function SignInProblem({ text: problem, busy, onClose, onRegister }: SignInProblemProps) {
  // Keeps the text while the window fades out.
  const last = useRef("");
  if (problem) last.current = problem;
  const text = last.current;
  const unknown = text.includes("tidak ditemukan") || text.includes("daftar");
  return (
    <Modal isVisible={!!problem} onDissmiss={onClose}>
      <Box backgroundColor="white" borderRadius="s" padding="m" gap="m" accessibilityRole="alert" width="100%">
        <Text variant="body_1" textAlign="center">
          {text}
        </Text>
        {unknown ? (
          <>
            <Text variant="bold" textAlign="center">
              Daftarkan akun Anda?
            </Text>
            <ButtonRow gap="m">
              <Button label="Tidak" bgColor="danger" onPress={onClose} />
              <MainButton label="Daftar" loading={busy} onPress={onRegister} />
            </ButtonRow>
          </>
        ) : (
          <MainButton label="Oke" onPress={onClose} />
        )}
      </Box>
    </Modal>
  );
}
