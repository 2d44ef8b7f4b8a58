import type { Dispatch, SetStateAction } from "react";
import { DeletionQuestion } from "../../../components/window/DeletionQuestion";
import { SubjectSheet } from "../../../components/window/SubjectSheet";
import { useRemove } from "../../../core/useRemove";
import type { StudentRecord } from "../records";
import { removal, writeRecord } from "../requests";
import { refreshRecords, type WrittenKindName } from "../staffRecords";
import { staffKinds } from "./kinds";

interface DeletionSheetProps {
  kind: WrittenKindName;
  record: StudentRecord | undefined;
  setRecord: Dispatch<SetStateAction<StudentRecord | undefined>>;
}

/** Asks before a record is deleted. */
export const DeletionSheet = ({ kind, record, setRecord }: DeletionSheetProps) => (
  <SubjectSheet subject={record} setSubject={setRecord} height="50%">
    {(record, close) => <Question kind={kind} record={record} onClose={close} />}
  </SubjectSheet>
);

interface QuestionProps {
  kind: WrittenKindName;
  record: StudentRecord;
  onClose: () => void;
}

function Question({ kind, record, onClose }: QuestionProps) {
  const { noun, about } = staffKinds[kind];
  const [send, { isLoading }] = useRemove({
    ...writeRecord(kind),
    // Also after a failure: the list then shows whether the record is still there.
    onSettled: () => {
      refreshRecords(kind);
      onClose();
    },
  });
  return (
    <DeletionQuestion
      question={`Hapus ${noun} Berikut ?`}
      about={about.map(([label, field]) => [label, record[field] as string])}
      loading={isLoading}
      onYes={() => send(removal(kind, record.id))}
      onBack={onClose}
    />
  );
}
