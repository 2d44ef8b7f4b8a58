import { useEffect, useRef, useState } from "react";
import TextFormInput from "../../../components/form/TextFormInput";
import { MainButton } from "../../../components/look/MainButton";
import { RNBottomModal } from "../../../components/window/BottomModal";
import { showToast } from "../../../core/messages";
import type { Variables } from "../../../core/mutations";
import { Text } from "../../../core/theme";
import { useCreate } from "../../../core/useCreate";
import { useUser } from "../../../core/user";
import type { AlumniRecord } from "../AlumniCard";
import { askForContact } from "../requests";

interface MessageSheetProps {
  /** Whom the user would like to know; the sheet is closed without one. */
  to?: AlumniRecord;
  onClose: () => void;
}

interface Asked extends Variables {
  name?: string;
  body: { requestor?: number; requestee: number; notes: string };
}

/** Asks somebody for contact. The message stays for the next one. */
export function MessageSheet({ to, onClose }: MessageSheetProps) {
  const { user } = useUser();
  const [notes, setNotes] = useState("");
  const shown = useRef(to);
  shown.current = to ?? shown.current;
  const [send, { isLoading }, begin] = useCreate<unknown, Asked>({
    ...askForContact(),
    refreshes: ["alumni_connections"],
    apart: ({ body }) => String(body.requestee),
    onSuccess: (_, { name, body }) => {
      // The sheet may be open for somebody else by now.
      if (to?.user_id === body.requestee) onClose();
      else showToast(`Permintaan kontak ke ${name} berhasil dikirim.`);
    },
  });
  // What was asked before may have been declined since.
  useEffect(() => {
    if (to) begin();
  }, [to, begin]);
  return (
    <RNBottomModal isVisible={!!to} onDismiss={onClose} height="auto">
      <Text variant="body_2">
        {"Kirim pesan ke "}
        <Text fontFamily="Asap-Medium">{`${shown.current?.user_name}:`}</Text>
      </Text>
      <TextFormInput
        compact
        placeholder="Pesan"
        outerValue={notes}
        outerOnChange={setNotes}
        numberOfLines={2}
        required={false}
      />
      <MainButton
        label="Kirim"
        disabled={!notes.trim()}
        loading={isLoading}
        onPress={() => to && send({ name: to.user_name, body: { requestor: user?.id, requestee: to.user_id, notes } })}
        containerStyle={{ marginTop: "m" }}
      />
    </RNBottomModal>
  );
}
