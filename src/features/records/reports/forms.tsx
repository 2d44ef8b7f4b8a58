import { MarkedText } from "../../../components/form/MarkedText";
import type { FormRow } from "../../../components/form/RecordForm";
import { RecordMoment } from "../../../components/form/recordFields";
import { JAKARTA, readDateTime } from "../../../helpers/dates";
import { longDate } from "../longDate";
import type { StudentRecord } from "../records";
import { PicturesField } from "../staff/fields";
import { type RecordValues, staffKinds } from "../staff/kinds";
import type { ReportKindName } from "../staffRecords";
import type { RecordBody } from "../useRecordWriter";
import { FileField, NoticeField, RadioField } from "./fields";

/** The form for one kind of report: its fields, and how their values are read from a report and sent. */
interface ReportForm {
  rows: FormRow<RecordValues>[];
  /** What a new report starts with. */
  fresh: RecordValues;
  read: (report: StudentRecord) => RecordValues;
  write: (values: RecordValues) => object;
  /** What a toast says if this field is the first empty one. Fields without a text here show a message themselves. */
  missing: { [Field in keyof RecordValues]?: string };
  /** What the question before a deletion calls the report. */
  noun: string;
  /** What the message after a change calls the report. */
  called: string;
}

const text = (
  name: keyof RecordValues,
  label: string,
  emptyMessage?: string,
  lines?: number,
): FormRow<RecordValues> => ({
  name,
  label,
  kind: (field) => <MarkedText {...field} emptyMessage={emptyMessage} lines={lines} />,
});
const moment = (name: "date_start" | "date_checkup"): FormRow<RecordValues> => ({
  name,
  label: "Pilih Tanggal dan Waktu",
  // A toast asks for a missing date, so the field itself says nothing.
  kind: (field) => <RecordMoment {...field} errors={{}} />,
});
const notice: FormRow<RecordValues> = {
  name: "published",
  label: "Kirim notifikasi ke orangtua / wali santri.",
  kind: (field) => <NoticeField {...field} />,
};

/** Reads a stored date in the service's time zone. Read in the phone's own zone, it would move with each save. */
const read = (date: StudentRecord["date"]) => readDateTime(date, JAKARTA);
const write = (date: RecordBody["date"]) => (date instanceof Date ? longDate(date) : date);
const isModerate = ({ type_checkup }: RecordValues) => type_checkup === "moderate";

export const reportForms: Record<ReportKindName, ReportForm> = {
  counseling: {
    rows: [
      text("topic", "Topik"),
      text("notes", "Catatan", undefined, 4),
      moment("date_start"),
      { name: "pictures", label: "Dokumen", kind: (field) => <PicturesField {...field} />, required: false },
      notice,
    ],
    fresh: { published: 1 },
    read: (report) => ({
      ...staffKinds.counseling.read(report),
      date_start: read(report.date_start),
      published: report.published,
    }),
    // The service takes the notes of this form as `note`, but sends them back as `notes`.
    write: ({ pictures: [file_1, file_2, file_3] = [], notes: note, date_start, ...values }) => ({
      ...{ ...values, note, file_1, file_2, file_3 },
      date_start: write(date_start),
    }),
    missing: {
      topic: "Isi topik konseling",
      notes: "Isi catatan konseling",
      date_start: "Pilih tanggal dan waktu konseling",
    },
    noun: "konseling",
    called: "Konseling",
  },
  medical: {
    rows: [
      {
        name: "type_checkup",
        label: "Jenis Penanganan",
        kind: (field) => <RadioField {...field} names={{ light: "Ringan", moderate: "Sedang" }} />,
      },
      text("diseases", "Penyakit", "Keterangan penyakit wajib diisi"),
      { ...text("diagnose", "Diagnosa", "Diagnosa wajib diisi"), when: isModerate },
      { ...text("medicine_items", "Obat", "Obat wajib diisi"), when: isModerate },
      text("notes", "Catatan", "Catatan wajib diisi", 4),
      moment("date_checkup"),
      { name: "file", label: "Dokumen", kind: (field) => <FileField {...field} />, required: false, when: isModerate },
      notice,
    ],
    fresh: { type_checkup: "light", diagnose: "", medicine_items: "", published: 1 },
    read: ({ type_checkup, diseases, diagnose, medicine_items, notes, published, ...report }) => ({
      ...{ type_checkup, diseases, notes, published },
      diagnose: diagnose ?? "",
      medicine_items: medicine_items ?? "",
      date_checkup: read(report.date_checkup),
      file: report.file_1 ? { address: report.file_1, type: report.file_1_type, caption: report.file_1 } : undefined,
    }),
    write: ({ file, date_checkup, ...values }) => ({
      ...values,
      date_checkup: write(date_checkup),
      // A checkup of a kind that the application doesn't know keeps its document, though the form doesn't show it.
      ...(values.type_checkup !== "light" && file && { file_1: file.address, file_1_type: file.type }),
    }),
    missing: { date_checkup: "Pilih tanggal dan waktu checkup" },
    noun: "checkup",
    called: "Laporan Checkup",
  },
};
