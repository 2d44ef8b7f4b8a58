import type { Routes } from "../../components/page/routes";
import { classTitle, evaluationTitle, studentsTitle } from "./homeroom/titles";
import { nameOf, type StudentRow } from "./students";

const ofStudent = ({ student }: object & { student?: unknown }) => nameOf((student ?? {}) as StudentRow);
const ofCourse = ({ indicator }: object & { indicator?: unknown }) => {
  const [course] = (indicator ?? []) as { course_name?: string }[];
  return ["Penilaian", course?.course_name].join(" ").trim();
};

/** The screens in which teachers score a class in a course, and tutors the members of a programme. */
export const scoringRoutes = {
  nilai_akademik: { load: () => import("./scoring/Nilai"), title: "Nilai" },
  add_nilai_akademik: { load: () => import("./scoring/Evaluation"), title: "Penilaian" },
  add_nilai_program: { load: () => import("./scoring/AddProgramEvaluation"), anew: true, title: "Penilaian" },
  add_note_akademik: { load: () => import("./scoring/Note"), anew: true, title: "Catatan" },
  "daily-evaluation-ranking": {
    load: () => import("./scoring/DailyEvaluationRanking"),
    title: "Ranking Nilai Harian",
  },
  "add-evaluation-madrasah": { load: () => import("./madrasah/AddEvaluationMadrasah"), anew: true, title: ofCourse },
} satisfies Routes;

/**
 * Scores a pupil in the tests of a course, each of which has a weight. The academics stack has this route. The scoring
 * stack has another one with the same name.
 */
export const weightedRoutes = {
  add_nilai_akademik: { load: () => import("./weighted/AddNilai"), anew: true, title: "Nilai" },
} satisfies Routes;

/** The screens of a homeroom teacher, who looks after a class. */
export const homeroomRoutes = {
  home: { load: () => import("./homeroom/ClassList"), title: "Kelas Anda" },
  feature: { load: () => import("./homeroom/ClassMenu"), title: classTitle },
  "select-student": { load: () => import("./homeroom/ClassStudents"), title: studentsTitle },
  evaluation: { load: () => import("./homeroom/LksHistory"), title: "Riwayat Penilaian LKS" },
  "create-evaluation": { load: () => import("./homeroom/LksForm"), anew: true, title: evaluationTitle },
  notes: { load: () => import("./homeroom/Notes"), anew: true, title: "Catatan Raport" },
} satisfies Routes;

/** Scores that are written down during and after a lesson. */
export const lessonRoutes = {
  student_evaluation: { load: () => import("./lesson/StudentEvaluation"), title: ofStudent },
  add_student_evaluation: { load: () => import("./scores/AddStudentEvaluationScreen"), anew: true, title: ofStudent },
  add_student_cumulative_evaluation: {
    load: () => import("./scores/AddStudentCumulativeEvaluationScreen"),
    anew: true,
    title: ofStudent,
  },
  "jurnal-penilaian-harian": { load: () => import("./lesson/DailyJournal"), title: "Jurnal Penilaian Harian" },
  "select-student": { load: () => import("./lesson/LessonStudents"), title: "Pilih Siswa/Siswi" },
  "form-jurnal-penilaian-harian": {
    load: () => import("./lesson/DailyForm"),
    anew: true,
    title: "Form Jurnal Penilaian Harian",
  },
} satisfies Routes;
