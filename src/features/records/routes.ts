import type { Routes } from "../../components/page/routes";
import type { ReportKindName, WrittenKindName } from "./staffRecords";

const picker = (kind: WrittenKindName, title: string) => ({
  load: () => import("./staff/Picker"),
  title,
  initialParams: { kind },
});
const records = (kind: WrittenKindName, title: string) => ({
  load: () => import("./staff/RecordScreen"),
  title,
  initialParams: { kind },
});
const reports = (kind: ReportKindName, title: string) => ({
  load: () => import("./reports/ReportList"),
  title,
  initialParams: { kind },
});
const report = (kind: ReportKindName, noun: string) => ({
  load: () => import("./reports/ReportForm"),
  anew: true,
  title: ({ counselling, checkup }: object & { counselling?: unknown; checkup?: unknown }) =>
    `${counselling || checkup ? "Edit" : "Buat"} ${noun}`,
  initialParams: { kind },
});

/** The screens where staff write about pupils: permits, counselling, offences and health. */
export const recordRoutes = {
  perizinan_akademik: picker("permit", "Perizinan"),
  add_perizinan_akademik: records("permit", "Perizinan"),
  konseling_akademik: picker("counseling", "Konseling"),
  add_konseling_akademik: records("counseling", "Konseling"),
  keamanan: picker("offense", "Pelanggaran"),
  add_pelanggaran: records("offense", "Pelanggaran"),
  kesehatan: picker("medical", "Kesehatan"),
  add_kesehatan: records("medical", "Kesehatan"),
  counselling_history: reports("counseling", "Riwayat Konseling"),
  counselling_form: report("counseling", "Konseling"),
  checkup_history: reports("medical", "Riwayat Checkup"),
  checkup_form: report("medical", "Checkup"),
  permit_screen: { load: () => import("./decisions/PermitScreen"), title: "Permintaan Izin" },
} satisfies Routes;

export const achievementRoutes = {
  prestasi_akademik: picker("achievement", "Prestasi"),
  add_prestasi_akademik: records("achievement", "Prestasi"),
} satisfies Routes;
