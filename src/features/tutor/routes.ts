import type { Routes } from "../../components/page/routes";

/** The screens where tutors write down what their programmes teach. */
export const tutorRoutes = {
  tutor_class_list: { load: () => import("./screens/ProgramList"), title: "Program Anda" },
  tutor_class_materials: { load: () => import("./screens/Competences"), title: "Daftar Kompetensi Program" },
} satisfies Routes;
