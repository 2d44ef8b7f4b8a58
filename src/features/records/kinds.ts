import type { Color } from "../../core/theme";
import { formatDateTime } from "../../helpers/dates";
import { certificate, checkupFile, documentFile, photo, type RecordFile } from "./files";
import type { RecordLine, ReplyType, StudentRecord } from "./records";

/** How the records of one kind are loaded, and what guardians see of each record. */
export interface RecordKind {
  url: string;
  params?: { published: 1 };
  reply: ReplyType;
  title: (record: StudentRecord) => RecordLine["text"];
  /** The lines below the title. */
  lines: (record: StudentRecord) => RecordLine[];
  /** The lines to the right of the title. */
  aside?: (record: StudentRecord) => RecordLine[];
  /** The lines that remind the guardian of the record while they comment on it. */
  about: (record: StudentRecord) => RecordLine[];
  file?: (record: StudentRecord) => RecordFile | undefined;
  /** Whether the attachment stands beside the last line instead of below it. */
  fileBeside?: boolean;
  tint?: (record: StudentRecord) => Color;
  /** Whether the guardian may send an empty comment. */
  emptyReply?: boolean;
  /** Whether an empty list shows no message. */
  silent?: boolean;
}

type Text = RecordLine["text"];

const small = (text: Text): RecordLine => ({ text, variant: "caption", color: "greyText" });
const dated = (date: Text) => small(`Tanggal ${date ?? ""}`);
const marked = (label: string, text: Text, color?: Color): RecordLine => ({ label, text, variant: "bold", color });
const heading = (title: Text, text?: Text): RecordLine[] => [
  { text: title, variant: "bold" },
  { text, variant: "caption" },
];

/** The names of the statuses that a pupil's attendance can have. No other status is shown. */
const presence: Record<string, [name: string, color: Color]> = {
  present: ["Hadir", "success"],
  excused: ["Ijin", "warning"],
  sick: ["Sakit", "menu_7"],
  absent: ["Absen", "danger"],
};

function presenceLine(status: Text): RecordLine[] {
  const [text, color] = presence[status ?? ""] ?? [];
  return text ? [{ text, color, variant: "bold" }] : [];
}

const attendance: RecordKind = {
  url: "attendance/student",
  reply: "attendance",
  title: ({ for_subject }) => for_subject,
  lines: ({ by_uname }) => [small(`Oleh - ${by_uname ?? ""}`)],
  aside: ({ created_on, status }) => [small(created_on), ...presenceLine(status)],
  about: ({ for_subject }) => heading(for_subject),
};

export const recordKinds = {
  medical: {
    url: "medical",
    params: { published: 1 },
    reply: "medical",
    title: ({ hospital_name }) => hospital_name,
    lines: (checkup) => [
      dated(checkup.date_checkup),
      marked("Penyakit :", checkup.diseases),
      marked("Diagnosa :", checkup.diagnose),
      marked("Pemeriksa :", checkup.doctor_name),
      marked("Obat :", checkup.medicine_items, "primary"),
      { label: "Catatan :", text: checkup.notes, color: "danger" },
    ],
    about: ({ diseases, notes, medicine_items }) => [
      ...heading(diseases, notes),
      { text: `Obat - ${medicine_items ?? ""}`, variant: "smallbold" },
    ],
    file: checkupFile,
  },
  counseling: {
    url: "counseling",
    reply: "counseling",
    title: ({ topic }) => topic,
    lines: ({ date_start, notes }) => [dated(date_start), { text: notes }],
    about: ({ topic, notes }) => heading(topic, notes),
    file: documentFile,
  },
  permit: {
    url: "permit",
    reply: "permit",
    title: ({ note }) => note,
    lines: ({ date_start, remarks }) => [dated(date_start), { text: remarks }],
    about: ({ note, remarks }) => heading(note, remarks),
    tint: ({ approval }) => (approval === "approved" ? "successLight" : "greyLight"),
  },
  offense: {
    url: "security/offense",
    params: { published: 1 },
    reply: "security",
    title: ({ offense_type }) => offense_type,
    lines: ({ date, notes, penalty }) => [
      dated(date),
      { label: "Deskripsi :", text: notes },
      { label: "Tindak Lanjut :", text: penalty, color: "danger" },
    ],
    about: ({ offense_type }) => heading(offense_type),
    file: photo,
    fileBeside: true,
    emptyReply: true,
  },
  achievement: {
    url: "academic/student/achievement",
    reply: "achievement",
    title: ({ title }) => title,
    lines: ({ notes }) => [small(notes)],
    aside: ({ date }) => [small(formatDateTime(date, "YYYY-MM-DD"))],
    about: ({ title, notes }) => heading(title, notes),
    file: certificate,
  },
  attendance,
  character: {
    ...attendance,
    lines: ({ by_uname }) => [small(by_uname)],
    aside: ({ created_on }) => [small(created_on)],
    emptyReply: true,
    silent: true,
  },
} satisfies Record<string, RecordKind>;

export type KindName = keyof typeof recordKinds;
