import { type ReactNode, useState } from "react";
import { CheckBox } from "../../components/form/CheckBox";
import { MainButton } from "../../components/look/MainButton";
import { showToast } from "../../core/messages";
import { refresh } from "../../core/queries";
import type { Call } from "../../core/request";
import { useAppSelector } from "../../core/store";
import { Box, Text } from "../../core/theme";
import { useChange } from "./useChange";

interface ResetFormProps {
  /** What the user gets anew. */
  secret: "PIN" | "password";
  question: string;
  call: (bySms: boolean) => Call<{ message?: string } | null>;
  disabled?: boolean;
  /** A notice for a user who can't pay for an SMS. It also disables the button while an SMS is asked for. */
  shortage?: ReactNode;
  leave: () => void;
}

/** Asks the service to send the user a new PIN or password. If the user wishes, it comes by SMS, too. */
export function ResetForm({ secret, question, call, disabled, shortage, leave }: ResetFormProps) {
  const demo = useAppSelector(({ api }) => api.mode === "dev");
  const [bySms, setBySms] = useState(false);
  const [send, busy] = useChange(leave);
  const submit = async () => {
    if (demo) return showToast(`Tidak diperkenankan mereset ${secret} akun demo.`);
    await send(call(bySms), (reply) => reply?.message || "Permintaan berhasil dikirim.");
    refresh("balance");
  };
  const cost = `Pengiriman ${secret} baru ke SMS berbiaya Rp 1000. Pastikan saldo Anda cukup.`;
  return (
    <Box gap="m">
      <Box flexDirection="row" alignItems="center" gap="m">
        <Text variant="body_2" flex={1}>
          {question}
        </Text>
        <CheckBox label={question} value={bySms} onPress={setBySms} />
      </Box>
      {bySms && (shortage || <Text variant="body_2">{cost}</Text>)}
      <MainButton label="Kirim" disabled={disabled || (bySms && !!shortage)} loading={busy} onPress={submit} />
    </Box>
  );
}
