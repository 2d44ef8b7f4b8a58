import type { User } from "../../../core/records";
import { formatDateTime } from "../../../helpers/dates";
import { BRANCH_STUDENT_TYPE } from "../../../settings/app";
import type { RecordLine, StudentRecord } from "../../records";

/** A report about a student, as its author sees it. */
export interface StaffReport extends StudentRecord {
  student_name?: string;
  student_nis?: string;
  school_name?: string;
  counsellor_id?: number;
  counsellor_name?: string;
  doctor_uid?: number;
  type_checkup?: string;
}

interface ReportKind {
  /** Where the service keeps them, and under which name the latest are read. */
  url: string;
  name: string;
  author: (report: StaffReport) => unknown;
  heading: (report: StaffReport) => StudentRecord["topic"];
  date: (report: StaffReport) => StudentRecord["date"];
  /** Under the heading. */
  lines: (report: StaffReport) => RecordLine[];
  /** What is asked before one is deleted. */
  deletion: (report: StaffReport) => { title: string; message: string };
}

const caption = "caption";
const bold = (label: string, text: RecordLine["text"], color?: RecordLine["color"]): RecordLine => ({
  label,
  text,
  variant: "smallbold",
  color,
});
const gone = "\nData yang dihapus tidak dapat dikembalikan";

export const reportKinds = {
  counselling: {
    url: "counseling",
    name: "last_counseling_report",
    author: ({ counsellor_id }) => counsellor_id,
    heading: ({ topic }) => topic,
    date: ({ date_start }) => date_start,
    lines: ({ notes, counsellor_name, created_on }) => [
      { text: notes, variant: caption },
      { text: `Dibuat oleh ${counsellor_name ?? ""}`, variant: caption, color: "greyDark" },
      { text: formatDateTime(created_on, "DD MMMM YYYY HH:mm"), variant: caption, color: "greyDark" },
    ],
    deletion: ({ student_name, topic, notes }) => ({
      title: "Hapus Laporan Konseling",
      message: `Anda akan menghapus laporan konseling ${BRANCH_STUDENT_TYPE} ${student_name} dengan judul "${topic}" dan catatan "${notes}".${gone}`,
    }),
  },
  checkup: {
    url: "medical",
    name: "last_medical_report",
    author: ({ doctor_uid }) => doctor_uid,
    heading: ({ hospital_name }) => hospital_name,
    date: ({ date_checkup }) => date_checkup,
    lines: ({ type_checkup, diseases, diagnose, doctor_name, medicine_items, notes }) => {
      const light = type_checkup === "light";
      return [
        bold("Penyakit :", diseases),
        ...(light ? [] : [bold("Diagnosa :", diagnose)]),
        bold("Pemeriksa :", doctor_name),
        ...(light ? [] : [bold("Obat :", medicine_items, "primary")]),
        { label: "Catatan :", text: notes, variant: "small", color: "danger" },
      ];
    },
    deletion: ({ student_name, diseases, notes }) => ({
      title: "Hapus Laporan Kesehatan",
      message: `Anda akan menghapus laporan kesehatan ${BRANCH_STUDENT_TYPE} ${student_name} yang "${diseases}" dengan catatan "${notes}".${gone}`,
    }),
  },
} satisfies Record<string, ReportKind>;

export type ReportKindName = keyof typeof reportKinds;

/** Only its author may change or delete a report. */
export const isAuthor = (kind: ReportKindName, report: StaffReport, user?: User): boolean =>
  !!user && String(reportKinds[kind].author(report)) === String(user.id);
