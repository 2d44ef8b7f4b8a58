import { useForm } from "react-hook-form";
import { FormInput } from "../../../components/form/FormInput";
import type { ScreenProps } from "../../../components/page/routes";
import { SectionForm } from "../forms/SectionForm";
import { useSectionSave } from "../forms/useSectionSave";
import type { Registrant } from "../records";
import { nameOf } from "../status";

/** Illnesses that the school should know of, and what the candidate has achieved. */
export default function Special({ route }: ScreenProps<{ nup: string; forms_data: Registrant }>) {
  const { nup, forms_data: registrant } = route.params;
  const { disease_remarks, achievements } = registrant;
  const form = useForm({ defaultValues: { disease_remarks, achievements } });
  const [save, saving] = useSectionSave<Registrant>({
    form,
    section: "lainnya",
    title: `Data lainnya ${nameOf(registrant)}`,
    nup,
    stored: registrant.remarks ? registrant : undefined,
  });
  return (
    <SectionForm
      form={form}
      rows={[
        {
          name: "disease_remarks",
          label: "Riwayat Penyakit",
          // Without a word on it the registration never counts as complete.
          kind: (field) => (
            <FormInput.Text {...field} numberOfLines={3} placeholder='Bila tidak ada, tulis "Tidak ada"' />
          ),
        },
        { name: "achievements", label: "Prestasi", kind: "note" },
      ]}
      saving={saving}
      onSave={(values) => save({ period: Number(registrant.period_id), ...values })}
    />
  );
}
