import { useState } from "react";
import TextFormInput from "../../components/form/TextFormInput";
import { Icons } from "../../components/look/Icons";
import { FormPage } from "../../components/page/FormPage";
import { Modal } from "../../components/window/Modal";
import { Box, Text } from "../../core/theme";
import { ResetPassword } from "./ResetPassword";

interface ForgotPasswordModalProps {
  show: boolean;
  setShow: (show: boolean) => void;
}

/** A window in which a user who can't sign in gets a new password. */
export function ForgotPasswordModal({ show, setShow }: ForgotPasswordModalProps) {
  const close = () => setShow(false);
  return (
    <Modal variant="screen" isVisible={show} onDissmiss={close}>
      <Form close={close} />
    </Modal>
  );
}

function Form({ close }: { close: () => void }) {
  const [account, setAccount] = useState("");
  return (
    <FormPage>
      <Box flexDirection="row" alignItems="center" gap="m">
        <Icons.Feather name="x" size={24} label="Tutup" onPress={close} />
        <Text variant="title_2" accessibilityRole="header">
          Lupa Password
        </Text>
      </Box>
      <TextFormInput
        compact
        name="account"
        placeholder="siti@contoh.com / 081234567890"
        outerOnChange={setAccount}
        noSpaces
        autoCapitalize="none"
        autoComplete="username"
        textContentType="username"
      />
      <ResetPassword account={account} onDone={close} />
    </FormPage>
  );
}
