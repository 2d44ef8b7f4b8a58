import type { Routes } from "../../components/page/routes";

/** What is taught in the programmes that somebody leads. */
export const tutorRoutes = {
  tutor_class_list: { load: () => import("./screens/ProgramList"), title: "Program Anda" },
  tutor_class_materials: { load: () => import("./screens/Competences"), title: "Daftar Kompetensi Program" },
} satisfies Routes;
