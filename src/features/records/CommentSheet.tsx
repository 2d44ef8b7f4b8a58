import { useRef, useState } from "react";
import { TextInput } from "../../components/form/TextInput";
import { MainButton } from "../../components/look/MainButton";
import { ScrollView } from "../../components/page/ScrollView";
import { RNBottomModal } from "../../components/window/BottomModal";
import { useUnsaved } from "../../components/window/useUnsaved";
import { useMutation } from "../../core/mutations";
import { refresh } from "../../core/queries";
import type { Listed } from "../../core/reads";
import type { Call } from "../../core/request";
import { Box } from "../../core/theme";
import { useRowMerge } from "../../core/useMerge";
import { useThere } from "../../core/useThere";
import { RecordTexts } from "./RecordTexts";
import type { GuardianReply, RecordLine } from "./records";
import { sendReply } from "./requests";

interface Subject {
  id: GuardianReply["id"];
  type: GuardianReply["type"];
  /** The lines that remind the guardian of the record while they comment on it. */
  about: RecordLine[];
  reply?: string | null;
  emptyReply?: boolean;
  /** The list that holds the record with its comment. */
  list: Call<Listed<{ id: GuardianReply["id"]; guardian_reply?: string | null }>>;
}

interface CommentSheetProps {
  /** The record on which the guardian comments. Without one the sheet is closed. */
  subject?: Subject;
  onClose: () => void;
}

/** Where a guardian comments on something that the school has written about their child. */
export function CommentSheet({ subject, onClose }: CommentSheetProps) {
  const shown = useRef(subject);
  // The sheet still shows the last record while it closes.
  if (subject) shown.current = subject;
  return (
    <RNBottomModal isVisible={!!subject} onDismiss={onClose} height="auto" title="Tambah Komentar Anda Tentang">
      {shown.current && <CommentForm key={shown.current.id} {...shown.current} onSent={onClose} />}
    </RNBottomModal>
  );
}

function CommentForm({ id, type, about, reply, emptyReply, list, onSent }: Subject & { onSent: () => void }) {
  const [text, setText] = useState(reply ?? "");
  useUnsaved(text);
  const there = useThere();
  const [save, isSaving] = useRowMerge({
    stored: { id, guardian_reply: reply },
    list,
    size: 100,
    fieldsOf: ({ guardian_reply }) => ({ reply: guardian_reply ?? "" }),
    parts: [{ of: ["reply"], says: ({ reply }) => reply || "Belum ada komentar." }],
  });
  const [send] = useMutation({
    ...sendReply(),
    // When the answer comes, the sheet may already be open for another record.
    onSuccess: () => there.current && onSent(),
    onSettled: () => refresh(list.name),
  });
  const submit = () =>
    save({ reply: text }, ({ reply }) => send({ body: { id, type, reply } satisfies GuardianReply }));
  return (
    <ScrollView saving={isSaving} style={{ flexGrow: 0 }}>
      <Box gap="s">
        <RecordTexts lines={about} />
        <TextInput
          multiline
          numberOfLines={4}
          height={72}
          bordered
          placeholder="Masukkan Komentar Anda Tentang Hal Tersebut"
          value={text}
          onChangeText={setText}
          style={{ paddingVertical: 8, textAlignVertical: "top" }}
        />
        <MainButton label="Tambah Komentar" disabled={!text && !emptyReply} loading={isSaving} onPress={submit} />
      </Box>
    </ScrollView>
  );
}
