import { useState } from "react";
import { Button } from "../../components/Button";
import { CheckBox } from "../../components/CheckBox";
import { showToast } from "../../core/messages";
import { useAppSelector } from "../../core/store";
import { Box, Text } from "../../core/theme";
import { resetPassword } from "./requests";
import { useSend } from "./useSend";

const question = "Kirim password baru via SMS?";

/** Has a new password sent to an account's owner, if they wish by SMS. */
export function ResetPassword({ account, onDone }: { account: string; onDone: () => void }) {
  const demo = useAppSelector(({ api }) => api.mode === "dev");
  const [bySms, setBySms] = useState(false);
  const [send, sending] = useSend();
  const submit = () => {
    if (demo) return showToast("Tidak diperkenankan mereset password akun demo.");
    send(resetPassword(account, bySms), ({ message }) => {
      showToast(message);
      onDone();
    });
  };
  return (
    <Box gap="m">
      <Box flexDirection="row" alignItems="center" gap="m">
        <Text variant="body_2" flex={1}>
          {question}
        </Text>
        <CheckBox label={question} value={bySms} onPress={setBySms} />
      </Box>
      {bySms && (
        <Text variant="body_2">Pengiriman password baru ke SMS berbiaya Rp 1000. Pastikan saldo Anda cukup.</Text>
      )}
      <Button label="Kirim" bgColor="primary" disabled={!account} loading={sending} onPress={submit} />
    </Box>
  );
}
