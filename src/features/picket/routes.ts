import { createElement, type ReactElement } from "react";
import { History } from "../../components/page/History";
import type { Routes } from "../../components/page/routes";

const history = { load: () => import("./screens/ReportHistory") };

/** The screens of picket officers, who check that lessons, programmes and activities are really held. */
export const picketRoutes = {
  select_school: { load: () => import("./screens/SelectSchool"), title: "Pilih Sekolah" },
  class_checking: {
    load: () => import("./screens/LessonList"),
    title: "Kelas",
    right: (): ReactElement => createElement(History, { screen: "class_picket_history" }),
  },
  class_checking_detail: { load: () => import("./screens/LessonCheck"), title: "Detail Kelas" },
  class_student_present: { load: () => import("./screens/LessonPresence"), title: "Presensi Kelas" },
  class_picket_history: { ...history, title: "Riwayat Pengecekan Kelas", initialParams: { duty: "sekolah" } },
  program_checking: {
    load: () => import("./screens/MeetingList"),
    title: "Program",
    right: (): ReactElement => createElement(History, { screen: "program_picket_history" }),
  },
  program_checking_detail: { load: () => import("./screens/MeetingCheck"), title: "Detail Program" },
  program_picket_history: { ...history, title: "Riwayat Pengecekan Program", initialParams: { duty: "program" } },
  event_checking: { load: () => import("./screens/EventList"), title: "Kegiatan" },
} satisfies Routes;
