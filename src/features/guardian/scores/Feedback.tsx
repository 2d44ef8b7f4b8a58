import { useState } from "react";
import { Fields } from "../../../components/form/Fields";
import { TextInput } from "../../../components/form/TextInput";
import { Button } from "../../../components/look/Button";
import { MainButton } from "../../../components/look/MainButton";
import { Spinner } from "../../../components/look/Spinner";
import { Modal } from "../../../components/window/Modal";
import { useMutation } from "../../../core/mutations";
import { refresh } from "../../../core/queries";
import { useAppSelector } from "../../../core/store";
import { Box } from "../../../core/theme";
import { readNow, useMerge } from "../../../core/useMerge";
import type { GuardianStudent } from "../../students";
import type { AcademicPeriod, ReportRemark } from "./records";
import { reportRemark, sendFeedback } from "./requests";

const answerIn = ({ feedbacks }: ReportRemark) => ({ feedbacks: feedbacks ?? "" });
const removal = { question: "Hapus tanggapan ini?", yes: "Hapus" };

interface FeedbackProps {
  student: GuardianStudent;
  period: AcademicPeriod;
  remark: ReportRemark;
}

/** The guardian's answer to the homeroom teacher's remark. What the guardian has typed stays until it is sent. */
export function Feedback({ student, period, remark }: FeedbackProps) {
  const guardian_name = useAppSelector(({ main }) => main.user?.name) ?? "";
  const [open, setOpen] = useState(false);
  const stored = answerIn(remark);
  const [opened, setOpened] = useState(stored);
  const [text, setText] = useState(stored.feedbacks);
  const begin = () => {
    // If the service holds another text by now, the draft has either been saved or is out of date.
    if (opened.feedbacks !== stored.feedbacks) {
      setOpened(stored);
      setText(stored.feedbacks);
    }
    setOpen(true);
  };
  const [merge, isSaving] = useMerge({
    opened,
    read: () => readNow(reportRemark(student, period)),
    fieldsOf: answerIn,
    parts: [{ of: ["feedbacks"], says: ({ feedbacks }) => feedbacks || "Belum ada tanggapan." }],
  });
  const done = (feedbacks: string) => {
    setText(feedbacks);
    setOpen(false);
  };
  const [send] = useMutation({
    ...sendFeedback(),
    onSuccess: (_, { body }: { addOnUrl?: string; body: { feedbacks: string } }) => done(body.feedbacks),
    onSettled: () => refresh("student_remarks"),
  });
  const body = (feedbacks: string) => ({
    student: { id: student.id },
    school: { id: student.school_id },
    class: { id: student.class_id, level: { id: student.class_level_id } },
    period: { id: Number(period.id), semester: period.semester },
    feedbacks,
    guardian_name,
  });
  const save = (text: string, deed?: typeof removal) =>
    merge(
      { feedbacks: text },
      async ({ feedbacks }, now) => {
        if (now?.feedbacks !== feedbacks) return send({ addOnUrl: deed && "?delete=1", body: body(feedbacks) });
        // The other parent has already saved the same words. Saving them again would put this parent's name under them.
        refresh("student_remarks");
        done(feedbacks);
      },
      deed,
    );
  return (
    <>
      <MainButton label={remark.feedbacks ? "Ubah Tanggapan" : "Beri Tanggapan"} onPress={begin} />
      <Modal isVisible={open} onDissmiss={() => setOpen(false)}>
        <Box backgroundColor="white" borderRadius="s" padding="m" gap="m" width="100%">
          <Fields saving={isSaving}>
            <TextInput
              title="Tanggapan Orang Tua/Wali"
              multiline
              numberOfLines={3}
              height={72}
              bordered
              value={text}
              onChangeText={setText}
              style={{ paddingVertical: 8, textAlignVertical: "top" }}
            />
          </Fields>
          {isSaving ? (
            <Spinner />
          ) : (
            <Box flexDirection="row" flexWrap="wrap" justifyContent="space-between" gap="s">
              <Button label="Hapus Tanggapan" bgColor="white" textColor="secondary" onPress={() => save("", removal)} />
              <Box flexDirection="row" gap="s">
                <Button label="Batal" bgColor="danger" onPress={() => setOpen(false)} />
                <MainButton label="Kirim" onPress={() => save(text)} />
              </Box>
            </Box>
          )}
        </Box>
      </Modal>
    </>
  );
}
