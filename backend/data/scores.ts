/** The scores that teachers give. The reports that guardians read are worked out from these. */
import { formatDateTime } from "../../src/helpers/dates";
import { periods } from "./periods";
import { links } from "./students";

/** The pupil whose score it is, and the id of the semester. */
interface About {
  student: number;
  period: number;
}

export type Competence = "knowledge" | "skill" | "social" | "spiritual";

/** A score for one day: up to 100, for attitudes ("social" and "spiritual") up to 5. */
export interface DailyScore extends About {
  id: number;
  /** For attitudes any course will do: they count for the pupil as a whole. */
  course: number;
  type: Competence;
  /** "YYYY-MM-DD". */
  date: string;
  value: number;
  /** The id of the competence that was scored. If missing, the first competence of this course and type counts. */
  competence?: number;
  /** The single scores from which `value` was worked out. */
  metrics?: Record<string, number>;
  /** The score of a second attempt, which counts in place of the first one's. */
  remedi?: number;
}

/** The score of a test. Each semester has one test of each kind. */
export interface TestScore extends About {
  course: number;
  type: Competence;
  test: "mid_semester" | "end_semester" | "remedial";
  score: number;
}

/** What the homeroom teacher writes into a pupil's report, and the guardian's answer. */
export interface Remark extends About {
  remarks: string;
  teacher_name: string;
  feedbacks: string;
  guardian_name: string;
}

/** A homeroom teacher's evaluation of a pupil ("penilaian LKS") under one theme, for a month or a semester. */
export interface LksScore extends About {
  id: number;
  score_for: "monthly" | "semester";
  /** "YYYY-MM", for monthly scores only. */
  month?: string;
  /** The id of the theme, if it is from the school's list. */
  lks_id?: number | null;
  lks_name: string;
  score: number | null;
  description?: string | null;
  image?: string | null;
}

/** How much a pupil took part in a lesson. */
export interface Activeness extends About {
  id: number;
  course: number;
  date: string;
  value: number;
  perform?: "active" | "passive";
  remarks?: string;
  session?: number;
}

export interface ProgramScore extends About {
  program: number;
  value: number | null;
  remarks: string;
}

/** A pupil's result in one course at a madrasah, an Islamic school. */
export interface MadrasahScore extends About {
  id: number;
  course: number;
  values: Record<string, { value: string; type: string }>;
  notes: string;
}

/** The score of one of the tests that make up a course's result. */
export interface WeightedScore {
  id: number;
  student: number;
  course: number;
  assessment_id: number;
  assessment_type: string;
  weight: number;
  score: string;
}

const titles: Record<Competence, string[]> = {
  knowledge: ["Memahami dasar", "Menjelaskan konsep"],
  skill: ["Menyelesaikan masalah", "Menyajikan hasil"],
  social: ["Jujur dan disiplin", "Santun kepada sesama"],
  spiritual: ["Berdoa sebelum belajar", "Bersyukur"],
};

export const courses = [
  { id: 1, name: "Matematika", group: "Umum" },
  { id: 2, name: "Bahasa Indonesia", group: "Umum" },
  { id: 3, name: "Fikih", group: "Agama" },
  { id: 4, name: "Al-Qur&#039;an Hadits", group: "Agama" },
  { id: 5, name: "Bahasa Sunda", group: null },
];

/** What teachers can score in each course. Attitudes are the same in every course. */
export const competences = courses.flatMap(({ id: course, name }) =>
  (["knowledge", "skill", "social", "spiritual"] as const).flatMap((type, place) =>
    titles[type].map((title, index) => ({
      id: course * 100 + place * 10 + index + 1,
      course,
      type,
      title: type === "knowledge" || type === "skill" ? `${title} ${name}` : title,
    })),
  ),
);

export const programs = [
  { id: 1, name: "Pramuka", students: [63, 75, 90] },
  { id: 2, name: "Kaligrafi", students: [63] },
];

export const organizations = [
  { organization_code: "OSIS", organization_name: "Organisasi Siswa Intra Sekolah", students: [63, 90] },
  { organization_code: "PMR", organization_name: "Palang Merah Remaja", students: [63] },
];

/** The first day of each month from `from` until now, the latest first. */
function monthStarts(from: string): string[] {
  const months: string[] = [];
  for (const month = new Date(); ; month.setMonth(month.getMonth() - 1)) {
    month.setDate(1);
    const date = formatDateTime(month, "YYYY-MM-DD");
    if (date < from) return months;
    months.push(date);
  }
}

/** The scores when the services start. Only pupils with a guardian have any. */
export function openingScores() {
  const [now] = periods();
  const period = now?.id ?? 0;
  const students = [...new Set(links().map(({ student }) => student))];
  const months = monthStarts(now?.date_start ?? "");
  let id = 0;
  const daily: DailyScore[] = [];
  const lks: LksScore[] = [];
  const activeness: Activeness[] = [];
  for (const student of students)
    for (const [ago, date] of months.entries()) {
      const about = { student, period, date };
      for (const { id: course } of courses) {
        const value = 70 + ((student + course * 5) % 20) - ago * 2;
        daily.push({ ...about, id: ++id, course, type: "knowledge", value });
        daily.push({ ...about, id: ++id, course, type: "skill", value: value - 6 });
        activeness.push({ ...about, id: ++id, course, value: value % 9 });
      }
      daily.push({ ...about, id: ++id, course: 1, type: "social", value: 4 });
      daily.push({ ...about, id: ++id, course: 1, type: "spiritual", value: 5 });
      lks.push({
        student,
        period,
        id: ++id,
        score_for: "monthly",
        month: date.slice(0, 7),
        lks_name: "Membaca",
        score: 85,
      });
    }
  const tests: TestScore[] = students.flatMap((student) =>
    courses.map(({ id: course }) => ({
      student,
      period,
      course,
      type: "knowledge",
      test: "mid_semester",
      score: 80 + course,
    })),
  );
  const remarks: Remark[] = [
    {
      student: 63,
      period,
      remarks: "Hafidz rajin dan santun. Pertahankan.",
      teacher_name: "Ahmad Fauzan",
      feedbacks: "",
      guardian_name: "",
    },
  ];
  const programScores: ProgramScore[] = [{ student: 63, period, program: 1, value: 88, remarks: "Aktif" }];
  const madrasah: MadrasahScore[] = [];
  const weighted: WeightedScore[] = [];
  return { daily, tests, remarks, lks, activeness, programScores, madrasah, weighted };
}
