import type { Routes } from "../../components/page/routes";
import { BRANCH_STUDENT_ID_TYPE } from "../../settings/app";
import type { Entry } from "./records";

type Opened = object & { item?: unknown; type?: unknown; title?: unknown };
const itemOf = ({ item }: Opened) => (item ?? {}) as Partial<Entry>;
const nameOf = (opened: Opened) => itemOf(opened).course?.name ?? itemOf(opened).program?.name ?? "";

const pupilsOf = (opened: Opened) => {
  if (!itemOf(opened).course) return "Peserta";
  return `${opened.type === "attendance" ? "Absensi" : "Penilaian"} Siswa`;
};

/** The screens of teachers, tutors and picket officers for lessons, meetings and activities. */
export const attendanceRoutes = {
  teacher_journal: { load: () => import("./screens/TeacherJournal"), title: "Mengajar", header: false },
  teacher_attendance: { load: () => import("./screens/TeacherAttendance"), title: "Presensi", header: false },
  event_list: { load: () => import("./screens/Activities"), title: "Presensi" },
  event_form: { load: () => import("./screens/ActivityForm"), title: "Tambah Acara" },
  participant: { load: () => import("./screens/Participants"), title: pupilsOf },
  "event-participant": {
    load: () => import("./screens/EventParticipants"),
    title: ({ title }: Opened) => `Peserta ${title ?? ""}`,
  },
  "add-event-participant": { load: () => import("./screens/ChooseParticipants"), title: "Atur Peserta" },
  add_participant: {
    load: () => import("./screens/MarkByNumber"),
    title: `Catat ${BRANCH_STUDENT_ID_TYPE} Peserta`,
  },
  add_participant_scan: { load: () => import("./screens/MarkByCamera"), title: "Scan QR Peserta" },
  add_participant_scan_tool: { load: () => import("./screens/MarkByScanner"), title: "Scan QR Peserta" },
  journal_detail: { load: () => import("./screens/JournalDetail"), title: nameOf },
  teacher_journal_diary: { load: () => import("./screens/TeacherDiary"), title: "Jurnal Mengajar" },
  tutor_journal_diary: { load: () => import("./screens/TutorDiary"), title: "Jurnal Mengajar" },
  class_attendance_histories: {
    load: () => import("./screens/AttendanceHistory"),
    title: (opened: Opened) => `${nameOf(opened)} - Absensi`,
  },
  class_journal_histories: { load: () => import("./screens/JournalHistory"), title: "Riwayat Jurnal Mengajar" },
  agenda: { load: () => import("./screens/Agenda"), title: "Agenda" },
  "educator-attendance": { load: () => import("./screens/EducatorCheckin"), title: "Absensi Pendidik" },
} satisfies Routes;
