import { rowsIn } from "../../../helpers/rows";
import type { CourseScores, ProgramScore, ReportData } from "./records";

export interface ScoreRow {
  title: string;
  score?: string | number;
  /** A second line under the title, often the least score to pass (in Indonesian: KKM). */
  kkm?: string;
  /** A tap shows this description, or opens the list of these courses. */
  desc?: string | null;
  courses?: CourseScores;
}

export interface Section {
  title: string;
  subtitle?: string;
  /** The read that brings the section's data. */
  from: keyof ReportData;
  /** A function, so that a malformed record breaks only its own section. */
  rows?: () => ScoreRow[];
  /** A text in place of rows. */
  content?: string;
  onPress?: (row: ScoreRow) => void;
}

export interface SectionInput {
  data: Partial<ReportData>;
  /** The scores in programmes, each under the programme's id. */
  programScores?: Record<string, ProgramScore | undefined>;
  describe: (row: ScoreRow) => void;
  openCourses: (row: ScoreRow) => void;
}

type Value = string | number | null | undefined;

const orElse = (value: Value, empty: string): string | number =>
  value === null || value === "" ? empty : (value ?? empty);
const days = (count: Value) => `${Number(count) || 0} hari`;

/** The service puts courses without a group into a group "null". Its row is named after the first of these courses. */
function groupRow([group, courses]: [string, CourseScores]): ScoreRow {
  const [first = ""] = Object.keys(courses);
  return group === "null" ? { title: "", score: first, courses } : { title: group, courses };
}

/** A course's scores, each with the least score to pass. */
export const courseRows = (scores: CourseScores[string]): ScoreRow[] =>
  Object.entries(scores).map(([title, { result, criteria, description }]) => ({
    title,
    score: orElse(result, "--"),
    kkm: `KKM: ${criteria ?? ""}`,
    desc: description?.desc,
  }));

/** The sections that the report of a month and that of a whole period have in common. */
function common({ data, openCourses }: SectionInput) {
  const { report, absences, lks, activeness } = data;
  const groups = report?.competency?.["Pengetahuan & Keterampilan"] ?? {};
  const { ranking_overall, courses } = activeness ?? {};
  return {
    knowledge: {
      title: "Pengetahuan dan Keterampilan",
      from: "report",
      rows: () => Object.entries(groups).map(groupRow),
      onPress: openCourses,
    },
    lks: {
      from: "lks",
      rows: () =>
        rowsIn(lks).map(({ lks_name, score }) => ({
          title: lks_name,
          score: (score ?? "") === "" ? "-" : Number(score),
        })),
    },
    absences: {
      title: "Ketidakhadiran Kelas",
      from: "absences",
      rows: () => [
        { title: "Sakit", score: days(absences?.sick) },
        { title: "Izin", score: days(absences?.excused) },
        { title: "Tanpa Keterangan", score: days(absences?.absent) },
      ],
    },
    activeness: {
      title: "Keaktifan Kelas",
      from: "activeness",
      subtitle: ranking_overall ? `Ranking ${ranking_overall}` : undefined,
      rows: () =>
        (courses ?? []).map(({ course_name, score, ranking }) => ({
          title: course_name,
          score: orElse(score, "-"),
          kkm: ranking && ranking !== "-" ? `Ranking ${ranking}` : undefined,
        })),
    },
  } satisfies Record<string, Partial<Section>>;
}

export function monthlySections(input: SectionInput): Section[] {
  const { knowledge, lks, absences, activeness } = common(input);
  return [knowledge, { ...lks, title: "Penilaian LKS Bulanan" }, absences, activeness];
}

export function yearlySections(input: SectionInput): Section[] {
  const { report, programs, achievements, organizations, remark } = input.data;
  const { knowledge, lks, absences, activeness } = common(input);
  return [
    {
      title: "Sikap",
      from: "report",
      rows: () =>
        Object.entries(report?.non_competency?.Sikap ?? {}).map(([title, { predicated, description }]) => ({
          title,
          score: predicated,
          desc: description?.desc,
        })),
      onPress: input.describe,
    },
    knowledge,
    {
      title: "Ekstra Kurikuler",
      from: "programs",
      rows: () =>
        (programs?.items ?? []).map(({ program_id, program_name }) => ({
          title: program_name,
          score: Number(input.programScores?.[program_id]?.value) || "--",
        })),
    },
    { ...lks, title: "Penilaian LKS Semester" },
    absences,
    activeness,
    {
      title: "Prestasi",
      from: "achievements",
      rows: () => (achievements?.items ?? []).map(({ title, notes }) => ({ title, desc: notes })),
      onPress: input.describe,
    },
    {
      title: "Organisasi",
      from: "organizations",
      rows: () =>
        (organizations?.items ?? []).map(({ organization_code, organization_name }) => ({
          title: organization_code,
          kkm: organization_name,
        })),
    },
    {
      title: "Catatan Wali Kelas",
      from: "remark",
      subtitle: `Wali Kelas: ${remark?.teacher_name || "-"}`,
      content: remark?.remarks,
    },
    {
      title: "Tanggapan Orang tua / Wali",
      from: "remark",
      subtitle: `Orang Tua/Wali: ${remark?.guardian_name || "-"}`,
      content: remark?.feedbacks,
    },
  ];
}
