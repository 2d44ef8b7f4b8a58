import { useForm } from "react-hook-form";
import { MarkedText } from "../../../components/form/MarkedText";
import { type FormRow, RecordForm } from "../../../components/form/RecordForm";
import type { ScreenProps } from "../../../components/page/routes";
import { showToast } from "../../../core/messages";
import { useDraft } from "../../../core/today";
import { formatDateTime, readDateTime } from "../../../helpers/dates";
import { type Part, partsOf } from "../../../helpers/merge";
import { EntryPage } from "../gate/EntryPage";
import { type Place, placeBody, placeObstacle, placeOf } from "../gate/place";
import type { GuestVisit } from "../gate/records";
import type { Entry } from "../gate/requests";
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

const valuesOf = (visit?: Partial<Values>) =>
  Object.fromEntries(rows.map(({ name }) => [name, visit?.[name] ?? ""])) as unknown as Values;
const momentOf = (visit?: Partial<GuestVisit>) => readDateTime(visit?.visit) ?? new Date();

const visitBody = (values: Values, moment: Date, place: Place) => ({
  ...values,
  visit: formatDateTime(moment, "YYYY-MM-DD HH:mm:ss"),
  ...placeBody(place),
});
const parts: Part<Entry>[] = [
  ...partsOf<Entry>(rows),
  { of: ["visit"], says: ({ visit }) => `Tanggal: ${formatDateTime(visit, "DD MMMM YYYY HH:mm")}` },
];

/** Here a security officer notes a visit, or corrects the note. */
export default function VisitForm({ route: { params } }: ScreenProps<{ data: GuestVisit } | undefined>) {
  const visit = params?.data;
  const form = useForm<Values>({ mode: "onTouched", defaultValues: valuesOf(visit) });
  const where = usePlace("office", visit);
  const isTouched = form.formState.isDirty || where.isChanged;
  const { draft, isChanged, change } = useDraft(() => ({ moment: momentOf(visit) }), isTouched || !!visit);
  const { save, remove, busy } = useEntry("visits", {
    stored: visit,
    bodyOf: (entry) => visitBody(valuesOf(entry), momentOf(entry), placeOf(entry, "office")),
    parts,
    isChanged: isTouched || isChanged,
    question: {
      title: "Hapus Data Kunjungan",
      message: `Anda akan menghapus data kunjungan ${visit?.name}.\nData yang dihapus tidak dapat dikembalikan`,
    },
    nameOf: ({ name }) => `kunjungan ${name}`,
  });

  const submit = (values: Values) => {
    const obstacle = placeObstacle(where.place);
    if (obstacle) return showToast(obstacle);
    save(visitBody(values, draft.moment, where.place));
  };
  return (
    <EntryPage
      {...{ where, busy }}
      moment={draft.moment}
      onMoment={(moment) => change({ moment })}
      kinds={["office", "school", "dormitory"]}
      onSave={form.handleSubmit(submit)}
      onRemove={remove}
    >
      <RecordForm form={form} rows={rows} />
    </EntryPage>
  );
}
