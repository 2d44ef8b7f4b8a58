/** What the services tell a guardian of a student's results. */
import type { PageData } from "../../../core/records";

type Text = string | number | null;

export interface AcademicPeriod {
  id: number | string;
  /** "ganjil" or "genap". */
  semester: string;
  /** Both as "YYYY-MM-DD". */
  date_start?: string;
  date_end?: string;
}

interface Described {
  description?: { desc?: string | null } | null;
}

interface Score extends Described {
  result?: Text;
  /** The least score to pass. */
  criteria?: Text;
}

/** By the course's name, then by what was judged, such as "Keterampilan". */
export type CourseScores = Record<string, Record<string, Score>>;

/** Each object's keys are names to show, in their order. */
export interface StudentReport {
  competency?: { "Pengetahuan & Keterampilan"?: Record<string, CourseScores> };
  non_competency?: { Sikap?: Record<string, Described & { predicated?: string }> };
}

/** The homeroom teacher's word on a student's period, and the guardian's answer. */
export interface ReportRemark {
  remarks?: string;
  teacher_name?: string;
  feedbacks?: string;
  guardian_name?: string;
}

/** By the names under which `sectionsOf` looks for them. What is missing hasn't come, or there is none. */
export interface ReportData {
  report: StudentReport | null;
  remark: ReportRemark | null;
  absences: { sick?: Text; excused?: Text; absent?: Text } | null;
  lks: { lks_name: string; score?: Text }[] | null;
  activeness: {
    ranking_overall?: Text;
    courses?: { course_name: string; score?: Text; ranking?: Text }[];
  } | null;
  programs: PageData<{ program_id: number; program_name: string }> | null;
  organizations: PageData<Organization> | null;
  achievements: PageData<{ title: string; notes?: string }> | null;
}

export interface Organization {
  /** Its short name. */
  organization_code: string;
  organization_name: string;
}

/** In a programme outside of the lessons. */
export type ProgramScore = { value?: Text } | null;
