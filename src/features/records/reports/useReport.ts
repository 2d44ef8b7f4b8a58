import { showToast } from "../../../core/messages";
import { useMutation } from "../../../core/mutations";
import { goBack } from "../../../core/navigation";
import { useThere } from "../../../core/useThere";
import { useUnsaved } from "../../../core/useUnsaved";
import { type ReportKindName, refreshRecords } from "../kept";
import type { StudentRecord } from "../records";
import { removal, writeRecord } from "../requests";
import { type RecordBody, useRecordWriter } from "../useRecordWriter";
import { reportForms } from "./forms";

interface Subject {
  kind: ReportKindName;
  /** None while it is being written. */
  report?: StudentRecord;
  student_id?: number;
  name?: string;
  date?: Date;
  /** Something was typed that isn't saved yet. */
  isChanged: boolean;
}

const deeds = { create: "buat", update: "edit", remove: "hapus" };

/** Saves or deletes the one report of a screen, which then closes. */
export function useReport({ kind, report, student_id = 0, name, date, isChanged }: Subject) {
  const there = useThere();
  const withoutAsking = useUnsaved(isChanged);
  const finish = (deed: keyof typeof deeds) => {
    withoutAsking(goBack);
    setTimeout(() => showToast(`${reportForms[kind].called} ${name} berhasil di di ${deeds[deed]}`), 1000);
  };
  const writer = useRecordWriter({ kind, student: student_id, date, onSaved: finish });
  const [remove, removing] = useMutation({
    ...writeRecord(kind),
    onSuccess: () => there.current && finish("remove"),
    onSettled: () => refreshRecords(kind),
  });
  return {
    /** The body has other names for some of what was typed. */
    save: (body: object, typed: RecordBody) => writer.save(body, report?.id, typed),
    remove: () => report && remove(removal(kind, report.id)),
    isLoading: writer.isLoading || removing.isLoading,
  };
}
