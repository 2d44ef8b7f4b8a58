import type { Routes } from "../../components/page/routes";

export const quizRoutes = {
  main: { load: () => import("./screens/MainQuizScreen"), title: "Ujian Siswa" },
  add: { load: () => import("./screens/AddQuizScreen"), title: "Ujian", header: false },
  history: { load: () => import("./screens/HistoryQuizScreen"), title: "Riwayat Ujian" },
  detail_history: { load: () => import("./screens/DetailHistoryQuizScreen"), title: "Riwayat Ujian" },
} satisfies Routes;
