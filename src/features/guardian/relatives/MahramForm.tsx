import { useForm } from "react-hook-form";
import { Fields } from "../../../components/form/Fields";
import { RecordForm } from "../../../components/form/RecordForm";
import { ScrollView } from "../../../components/page/ScrollView";
import { Answers } from "../../../components/window/Answers";
import { useUnsaved } from "../../../components/window/useUnsaved";
import { showToast } from "../../../core/messages";
import { useCreate } from "../../../core/useCreate";
import { useRowMerge } from "../../../core/useMerge";
import { useThere } from "../../../core/useThere";
import { partsOf } from "../../../helpers/merge";
import { addMahram, changeMahram, mahramList } from "../requests";
import type { StudentMahram } from "./records";
import { type MahramValues, rows, valuesOf } from "./rows";

interface MahramFormProps {
  student: number;
  /** The relative to change. Without a record, the form adds a new relative. */
  record?: StudentMahram;
  onClose: () => void;
}

/** The form of a pupil's relative. Tapping beside the sheet doesn't throw away what the guardian has typed. */
export function MahramForm({ student, record, onClose }: MahramFormProps) {
  const form = useForm<MahramValues>({ mode: "onTouched", defaultValues: valuesOf(record) });
  useUnsaved(form.formState.isDirty);
  const there = useThere();
  const [merge, isSaving] = useRowMerge({
    stored: record,
    list: mahramList(student),
    size: 100,
    fieldsOf: valuesOf,
    parts: partsOf(rows),
  });
  const [send] = useCreate<StudentMahram, { body: Omit<StudentMahram, "id"> }>({
    ...addMahram(),
    refreshes: [mahramList(student).name],
    stored: record,
    amend: ({ id }, { body }) => ({ ...changeMahram(), body: { id, ...body } }),
    onSuccess: (_, { body }) => (there.current ? onClose() : showToast(`Mahrom ${body.name} berhasil disimpan.`)),
  });
  const save = (values: MahramValues) => merge(values, (fields) => send({ body: { student_id: student, ...fields } }));
  return (
    <ScrollView>
      <Fields saving={isSaving}>
        <RecordForm form={form} rows={rows} />
      </Fields>
      <Answers label="Simpan" loading={isSaving} onPress={form.handleSubmit(save)} onBack={onClose} />
    </ScrollView>
  );
}
