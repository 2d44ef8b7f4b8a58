import { showToast } from "../../../core/messages";
import { goBack } from "../../../core/navigation";
import { useLeave } from "../../../core/useLeave";
import { useRemove } from "../../../core/useRemove";
import { withDashes } from "../../../helpers/text";
import type { StudentRecord } from "../records";
import { removal, writeRecord } from "../requests";
import { type ReportKindName, refreshRecords } from "../staffRecords";
import { useRecordWriter } from "../useRecordWriter";
import { reportForms } from "./forms";

interface Subject {
  kind: ReportKindName;
  /** The stored report. Missing while the user writes a new one. */
  report?: StudentRecord;
  /** The pupil's name. */
  name?: string;
  /** Whether the form holds something that isn't saved yet. */
  isChanged: boolean;
}

/** Saves or deletes the report of a screen, and then closes the screen. */
export function useReport({ kind, report, name, isChanged }: Subject) {
  const leave = useLeave(isChanged);
  const finish = (deed: string) => () => {
    leave(goBack);
    setTimeout(() => showToast(withDashes`${reportForms[kind].called} ${name} berhasil di di ${deed}`), 1000);
  };
  const [save, isSaving] = useRecordWriter(kind, report, finish(report ? "edit" : "buat"));
  const [remove, removing] = useRemove({
    ...writeRecord(kind),
    onSuccess: finish("hapus"),
    onSettled: () => refreshRecords(kind),
  });
  return {
    save,
    remove: () => report && remove(removal(kind, report.id)),
    isLoading: isSaving || removing.isLoading,
  };
}
