import { useState } from "react";
import { useForm } from "react-hook-form";
import { MarkedText } from "../../../components/form/MarkedText";
import { type FormRow, RecordForm } from "../../../components/form/RecordForm";
import type { ScreenProps } from "../../../components/page/routes";
import { showToast } from "../../../core/messages";
import { useUser } from "../../../core/user";
import { formatDateTime, readDateTime } from "../../../helpers/dates";
import { EntryPage } from "../gate/EntryPage";
import { placeBody, placeObstacle } from "../gate/place";
import type { GuestVisit } from "../gate/records";
import { useEntry } from "../gate/useEntry";
import { usePlace } from "../gate/usePlace";

type Values = Pick<GuestVisit, "name" | "phone" | "organization" | "person_to_visit" | "purpose" | "message">;

const row = (name: keyof Values, label: string, look: { placeholder?: string; number?: true; lines?: number }) =>
  ({
    name,
    label,
    kind: (field) => <MarkedText {...field} {...look} emptyMessage="Data wajib diisi" />,
  }) satisfies FormRow<Values>;

const rows: FormRow<Values>[] = [
  row("name", "Nama", { placeholder: "Masukkan nama pengunjung" }),
  row("phone", "Nomor HP", { placeholder: "Masukkan nomor HP pengunjung", number: true }),
  row("organization", "Asal Organisasi", { placeholder: "Masukkan asal organisasi pengunjung" }),
  row("person_to_visit", "Orang yang akan dikunjungi", { placeholder: "Masukkan nama orang yang akan dikunjungi" }),
  row("purpose", "Tujuan", { placeholder: "Masukkan tujuan atas kunjungan ini" }),
  row("message", "Catatan", { placeholder: " ", lines: 2 }),
];

const empty: Values = { name: "", phone: "", organization: "", person_to_visit: "", purpose: "", message: "" };
const valuesOf = ({ name, phone, organization, person_to_visit, purpose, message }: Values): Values => ({
  ...{ name, phone, organization, person_to_visit, purpose, message },
});

/** Where an officer notes a visit, or mends what was noted. */
export default function VisitForm({ route: { params } }: ScreenProps<{ data: GuestVisit } | undefined>) {
  const visit = params?.data;
  const { user } = useUser();
  const form = useForm<Values>({ mode: "onTouched", defaultValues: visit ? valuesOf(visit) : empty });
  const [opened] = useState(() => readDateTime(visit?.visit) ?? new Date());
  const [moment, setMoment] = useState(opened);
  const where = usePlace("office", visit);
  const { save, remove, busy } = useEntry("visits", {
    stored: visit,
    isChanged: form.formState.isDirty || moment !== opened || where.isChanged,
    question: {
      title: "Hapus Data Kunjungan",
      message: `Anda akan menghapus data kunjungan ${visit?.name}.\nData yang dihapus tidak dapat dikembalikan`,
    },
    called: ({ name }) => `kunjungan ${name}`,
  });

  const submit = (values: Values) => {
    const obstacle = placeObstacle(where.place);
    if (obstacle) return showToast(obstacle);
    save({
      ...values,
      visit: formatDateTime(moment, "YYYY-MM-DD HH:mm:ss"),
      ...placeBody(where.place),
      created_by_name: user?.name,
    });
  };
  return (
    <EntryPage
      {...{ moment, where, busy }}
      onMoment={setMoment}
      kinds={["office", "school", "dormitory"]}
      onSave={form.handleSubmit(submit)}
      onRemove={remove}
    >
      <RecordForm form={form} rows={rows} />
    </EntryPage>
  );
}
