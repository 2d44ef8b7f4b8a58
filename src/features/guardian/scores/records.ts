/** What the services tell guardians about a pupil's results. */
import type { PageData } from "../../../core/records";

type Text = string | number | null;

export interface AcademicPeriod {
  id: number | string;
  /** "ganjil" or "genap". */
  semester: string;
  /** Both dates are written as "YYYY-MM-DD". */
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

/** The scores of several courses, by the course's name, then by what was judged, such as "Keterampilan". */
export type CourseScores = Record<string, Record<string, Score>>;

/** The keys of each object are names that the screen shows. */
export interface StudentReport {
  competency?: { "Pengetahuan & Keterampilan"?: Record<string, CourseScores> };
  non_competency?: { Sikap?: Record<string, Described & { predicated?: string }> };
}

/** The homeroom teacher's remark on a pupil in a period, and the guardian's answer. */
export interface ReportRemark {
  remarks?: string;
  teacher_name?: string;
  feedbacks?: string;
  guardian_name?: string;
}

/** The data of a report, each under the name of its read. Null means that the service has none. */
export interface ReportData {
  report: StudentReport | null;
  remark: ReportRemark | null;
  absences: { sick?: Text; excused?: Text; absent?: Text } | null;
  /** Scores of the LKS evaluations, which homeroom teachers write for each month and semester. */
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
  /** The organisation's short name. */
  organization_code: string;
  organization_name: string;
}

/** A pupil's score in an extracurricular programme. */
export type ProgramScore = { value?: Text } | null;
