import { navigate } from "../../../core/navigation";
import { formatDateTime } from "../../../helpers/dates";
import { withDashes } from "../../../helpers/text";
import { BRANCH_STUDENT_TYPE } from "../../../settings/app";
import type { RecordLine, StudentRecord } from "../records";
import type { ReportKindName } from "../staffRecords";

/** How lists show one kind of report. */
interface ReportKind {
  /** The title above the latest reports. */
  latest: string;
  /** The message if there are no reports. */
  empty: string;
  /** The lines below the title of a report's card. */
  lines: (report: StudentRecord) => RecordLine[];
  /** The title of the question before a report is deleted. */
  deletion: string;
  /** How that question describes the report. */
  called: (report: StudentRecord) => string;
  openAll: () => void;
  openForm: (report: StudentRecord) => void;
}

type Text = RecordLine["text"];

const small = (text: Text, color?: RecordLine["color"]): RecordLine => ({ text, variant: "caption", color });
const bold = (label: string, text: Text, color?: RecordLine["color"]): RecordLine => ({
  ...{ label, text, color },
  variant: "smallbold",
});

export const reportKinds: Record<ReportKindName, ReportKind> = {
  counseling: {
    latest: "Konseling Terbaru",
    empty: "Belum Ada Laporan Konseling",
    lines: ({ date_start, notes, counsellor_name, created_on }) => [
      small(`Tanggal ${date_start ?? ""}`, "greyDark"),
      small(notes),
      small(`Dibuat oleh ${counsellor_name ?? ""}`, "greyDark"),
      small(formatDateTime(created_on, "DD MMMM YYYY HH:mm"), "greyDark"),
    ],
    deletion: "Hapus Laporan Konseling",
    called: ({ topic, notes }) => withDashes`dengan judul "${topic}" dan catatan "${notes}"`,
    openAll: () => navigate("counselling_history"),
    openForm: (counselling) => navigate("counselling_form", { counselling }),
  },
  medical: {
    latest: "Checkup Terbaru",
    empty: "Belum Ada Laporan Medis",
    lines: ({ date_checkup, type_checkup, diseases, diagnose, doctor_name, medicine_items, notes }) => {
      const light = type_checkup === "light";
      return [
        small(`Tanggal ${date_checkup ?? ""}`, "greyDark"),
        bold("Penyakit :", diseases),
        ...(light ? [] : [bold("Diagnosa :", diagnose)]),
        bold("Pemeriksa :", doctor_name),
        ...(light ? [] : [bold("Obat :", medicine_items, "primary")]),
        { label: "Catatan :", text: notes, variant: "small", color: "danger" },
      ];
    },
    deletion: "Hapus Laporan Kesehatan",
    called: ({ diseases, notes }) => withDashes`yang "${diseases}" dengan catatan "${notes}"`,
    openAll: () => navigate("checkup_history"),
    openForm: (checkup) => navigate("checkup_form", { checkup }),
  },
};

/** The title and the text of the question before a report is deleted. */
export function deletionOf(kind: ReportKindName, noun: string, report: StudentRecord) {
  const { deletion: title, called } = reportKinds[kind];
  const whose = withDashes`${BRANCH_STUDENT_TYPE} ${report.student_name}`;
  const message = `Anda akan menghapus laporan ${noun} ${whose} ${called(report)}.\nData yang dihapus tidak dapat dikembalikan`;
  return { title, message };
}
