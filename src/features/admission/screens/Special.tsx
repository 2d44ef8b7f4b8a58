import { useForm } from "react-hook-form";
import type { ScreenProps } from "../../../components/page/routes";
import { goBack } from "../../../core/navigation";
import { SectionForm } from "../forms/SectionForm";
import { useSectionSave } from "../forms/useSectionSave";
import type { Registrant } from "../records";
import { registrantDetail } from "../requests";

/** Illnesses that the school should know of, and what the candidate has achieved. */
export default function Special({ route }: ScreenProps<{ nup: string; forms_data: Registrant }>) {
  const { nup, forms_data: registrant } = route.params;
  const { disease_remarks, achievements } = registrant;
  const form = useForm({ defaultValues: { disease_remarks, achievements } });
  const [save, saving] = useSectionSave<Registrant>({
    form,
    section: "lainnya",
    nup,
    again: !!registrant.remarks,
    // The section stands once for each candidate: a second time replaces it.
    held: registrantDetail(nup) as never,
    find: () => undefined,
    onSaved: goBack,
  });
  return (
    <SectionForm
      form={form}
      rows={[
        { name: "disease_remarks", label: "Riwayat Penyakit", kind: "note" },
        { name: "achievements", label: "Prestasi", kind: "note" },
      ]}
      saving={saving}
      onSave={(values) => save({ period: Number(registrant.period_id), ...values })}
    />
  );
}
