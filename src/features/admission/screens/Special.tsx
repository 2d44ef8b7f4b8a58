import { useForm } from "react-hook-form";
import { FormInput } from "../../../components/form/FormInput";
import type { FormRow } from "../../../components/form/RecordForm";
import type { ScreenProps } from "../../../components/page/routes";
import { readNow } from "../../../core/useMerge";
import { partsOf } from "../../../helpers/merge";
import { SectionForm } from "../forms/SectionForm";
import { useSectionSave } from "../forms/useSectionSave";
import type { Registrant } from "../records";
import { registrantDetail } from "../requests";
import { nameOf } from "../status";

const rows: FormRow<ReturnType<typeof fieldsOf>>[] = [
  {
    name: "disease_remarks",
    label: "Riwayat Penyakit",
    // The registration is complete only if something stands in this field.
    kind: (field) => <FormInput.Text {...field} numberOfLines={3} placeholder='Bila tidak ada, tulis "Tidak ada"' />,
  },
  { name: "achievements", label: "Prestasi", kind: "note" },
];
const fieldsOf = ({ disease_remarks, achievements }: Partial<Registrant> = {}) => ({ disease_remarks, achievements });

/** The form about the candidate's illnesses and achievements. */
export default function Special({ route }: ScreenProps<{ nup: string; forms_data: Registrant }>) {
  const { nup, forms_data: registrant } = route.params;
  const form = useForm({ defaultValues: fieldsOf(registrant) });
  const [save, saving] = useSectionSave({
    isChanged: form.formState.isDirty,
    section: "lainnya",
    title: `Data lainnya ${nameOf(registrant)}`,
    nup,
    stored: registrant,
    read: () => readNow(registrantDetail(nup)),
    isThere: ({ remarks }) => !!remarks,
    fieldsOf,
    parts: partsOf(rows),
    bodyOf: (fields) => ({ period: Number(registrant.period_id), ...fields }),
  });
  return <SectionForm form={form} rows={rows} saving={saving} onSave={save} />;
}
