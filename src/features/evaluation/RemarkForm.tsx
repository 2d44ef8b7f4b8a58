import { useState } from "react";
import { RNTextInput } from "../../components/form/RNTextInput";
import { MainButton } from "../../components/look/MainButton";
import { useCreate } from "../../core/useCreate";
import { remark, writeRemark } from "./requests";
import { Stored } from "./Stored";
import { idOf, type StudentRow } from "./students";
import { headOf, type Subject } from "./subject";
import { useKept } from "./useKept";

interface RemarkFormProps {
  student: StudentRow;
  subject: Subject;
  /** Who writes it, as the service knows them. */
  author: { teacher_name: string; teacher_id?: number };
  placeholder: string;
  /** What the button and the thanks say of a remark that was there already. */
  update?: [label: string, done: string];
}

/** The teacher's word for a student's report. */
export function RemarkForm({ student, subject, ...props }: RemarkFormProps) {
  const { class_level_id, class_level_name } = student;
  const read = remark(idOf(student), { level: { id: class_level_id, name: class_level_name }, ...subject });
  return (
    <Stored read={read}>
      {(held) => <Fields {...props} student={student} subject={subject} read={read} held={held} />}
    </Stored>
  );
}

interface FieldsProps extends RemarkFormProps {
  read: ReturnType<typeof remark>;
  held?: { remarks?: string };
}

function Fields({ student, subject, author, placeholder, update = ["Simpan", "disimpan"], read, held }: FieldsProps) {
  const [remarks, setRemarks] = useState(held?.remarks ?? "");
  const head = headOf(student, subject);
  const body = { ...head, student: { ...head.student, nis: String(head.student.nis ?? "") }, remarks, ...author };
  const { kept, alone, busy } = useKept(student, remarks !== (held?.remarks ?? ""));
  const [send] = useCreate({
    ...writeRemark("create", body),
    refreshes: [read.name],
    stored: held,
    only: {},
    amend: () => writeRemark("update", body),
    onSuccess: () => kept(`Catatan berhasil ${held ? update[1] : "disimpan"}`),
  });
  return (
    <>
      <RNTextInput
        title={{ label: "Catatan", type: "require" }}
        placeholder={placeholder}
        value={remarks}
        onChangeText={setRemarks}
        numberOfLines={4}
        containerStyle={{ marginBottom: undefined }}
      />
      <MainButton
        label={held ? update[0] : "Simpan"}
        loading={busy}
        onPress={() => alone(send)}
        containerStyle={{ width: "50%", alignSelf: "flex-end" }}
      />
    </>
  );
}
