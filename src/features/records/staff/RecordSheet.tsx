import { type Dispatch, type RefObject, type SetStateAction, useEffect, useState } from "react";
import { useForm } from "react-hook-form";
import { CheckBox } from "../../../components/form/CheckBox";
import { RecordForm } from "../../../components/form/RecordForm";
import { ScrollView } from "../../../components/page/ScrollView";
import { Answers } from "../../../components/window/Answers";
import { SubjectSheet } from "../../../components/window/SubjectSheet";
import { useUnsaved } from "../../../components/window/useUnsaved";
import { showToast } from "../../../core/messages";
import { isOne } from "../../../core/roles";
import { Box, Text } from "../../../core/theme";
import { useUser } from "../../../core/user";
import type { AcademicStudent } from "../../students";
import type { StudentRecord } from "../records";
import type { WrittenKindName } from "../staffRecords";
import { useRecordWriter } from "../useRecordWriter";
import { type RecordValues, staffKinds } from "./kinds";

/** What the sheet is open for: to change `record` or, without it, to write a new one. */
export interface Editing {
  record?: StudentRecord;
}

interface RecordSheetProps {
  kind: WrittenKindName;
  student: AcademicStudent;
  /**
   * What the screen remembers while the sheet is closed. `tells`: whether guardians were to be told of the last new
   * record. `opened`: whether the sheet has been open before.
   */
  memory: RefObject<{ tells: boolean; opened: boolean }>;
  editing: Editing | undefined;
  setEditing: Dispatch<SetStateAction<Editing | undefined>>;
}

/** Where staff write or change a record. The sheet keeps what they have typed until the service has saved it. */
export const RecordSheet = ({ editing, setEditing, ...props }: RecordSheetProps) => (
  <SubjectSheet subject={editing} setSubject={setEditing} height={props.kind === "achievement" ? "auto" : "50%"}>
    {({ record }, close) => <Fields {...props} record={record} onClose={close} />}
  </SubjectSheet>
);

interface FieldsProps extends Omit<RecordSheetProps, "editing" | "setEditing">, Editing {
  onClose: () => void;
}
const NOTICE = "Kirim notifikasi ke orangtua / wali santri.";

function Fields({ kind, student, record, memory, onClose }: FieldsProps) {
  const { user } = useUser();
  const { rows, fresh, read, write, insists, noun, ...table } = staffKinds[kind];
  const form = useForm<RecordValues>({ mode: "onTouched", defaultValues: record ? read(record) : fresh });
  const { isDirty, submitCount } = form.formState;
  const [tells, setTells] = useState(record ? isOne(record.published) : memory.current.tells);
  const [save, isLoading] = useRecordWriter(kind, record, () => {
    onClose();
    // The list may not show the record's day, so a message says that the record was saved.
    showToast(`${noun} ${student.name} berhasil disimpan.`);
  });

  useUnsaved({ isDirty, tells });
  useEffect(
    () => () => {
      memory.current.opened = true;
    },
    [memory],
  );

  const tell = (tells: boolean) => {
    setTells(tells);
    if (!record && table.notice === "last") memory.current.tells = tells;
  };
  const submit = (values: RecordValues) => {
    const body = { student_id: student.id, ...(write?.(values, student, user) ?? values) };
    return save(table.notice ? { ...body, published: tells ? 1 : 0 } : body);
  };
  const complain = () => {
    if (insists && (isDirty || submitCount > 0 || memory.current.opened)) showToast("Harap Melengkapi Data");
  };
  return (
    <>
      <ScrollView saving={isLoading} style={{ flexShrink: 1 }}>
        <RecordForm form={form} rows={rows} />
      </ScrollView>
      {table.notice && (
        <Box flexDirection="row" alignItems="center" gap="s" marginTop="s">
          <Text variant="caption" flex={1}>
            {NOTICE}
          </Text>
          <CheckBox label={NOTICE} value={tells} onPress={tell} />
        </Box>
      )}
      <Answers label="Simpan" loading={isLoading} onPress={form.handleSubmit(submit, complain)} onBack={onClose} />
    </>
  );
}
