import type { PageData } from "../../../core/records";
import { type Call, path } from "../../../core/request";
import type { GuardianStudent } from "../../students";
import type { AcademicPeriod, Organization, ProgramScore, ReportData, ReportRemark } from "./records";

const academics = { endpoint: "endpointAcademics" } as const;
const reports = { endpoint: "endpointReports" } as const;

type Calls = { [Name in keyof ReportData]?: Call<ReportData[Name]> };

export const periodList = (school_id: number | string = ""): Call<PageData<AcademicPeriod>> => ({
  ...academics,
  name: "student_periods",
  url: path`academic/period?school_id=${school_id}&status=1`,
});

export const organizationList = (student: number, school: number | string = ""): Call<PageData<Organization>> => ({
  ...academics,
  name: "student_orgs",
  url: path`organization/students?student_id=${student}&school_id=${school}`,
});

/** The homeroom teacher's remark on the pupil in this period, if there is one yet. */
export const reportRemark = (student: GuardianStudent, period: AcademicPeriod): Call<ReportRemark | null> => ({
  ...reports,
  showError: false, // some services refuse if there is none
  name: "student_remarks",
  url: "evaluation/remarks",
  params: {
    period: period.id,
    student: student.id,
    school: student.school_id,
    class_level: student.class_level_id,
  },
});

/** The reads that the report of a month and that of a whole period have in common. A month is written as "YYYY-MM". */
function scores(student: GuardianStudent, period: AcademicPeriod, month?: string): Calls {
  const [year, number] = month?.split("-") ?? [];
  const moment = month ? { month: number, year } : undefined;
  const { id: student_id, school_id, class_level_id, class_id } = student;
  const read = { ...reports, method: "post" } as const;
  const body = { student_id, period_id: String(period.id), school_id, ...moment };
  return {
    report: {
      ...read,
      name: "student_report",
      url: `evaluation/cumulative/${month ? "monthly/" : ""}guardian/list`,
      body: { ...body, period_id: Number(period.id), class_level_id, class_id },
    },
    absences: {
      endpoint: "endpointAttendance",
      name: "student_absences",
      url: "course/student/report",
      params: { academic_period_id: period.id, student_id, ...moment },
    },
    lks: {
      ...read,
      name: month ? "lks_monthly" : "lks_yearly",
      url: `evaluation/lks/guardian/${month ? "monthly" : "semester"}`,
      body,
    },
    activeness: {
      ...read,
      name: month ? "activeness_daily" : "activeness_daily_semester",
      url: `evaluation/activeness_daily/guardian/${month ? "monthly" : "semester"}`,
      body,
    },
  };
}

/** Without a month, as when the period has no dates, only the remark is read. */
export const monthlyReads = (student: GuardianStudent, period?: AcademicPeriod, month?: string): Calls => ({
  ...(period && { remark: reportRemark(student, period) }),
  ...(period && month && scores(student, period, month)),
});

export const yearlyReads = (student: GuardianStudent, period?: AcademicPeriod): Calls => ({
  programs: { ...academics, name: "student_extras", url: path`program/student/list?student_id=${student.id}` },
  organizations: organizationList(student.id, student.school_id),
  ...(period && { remark: reportRemark(student, period) }),
  ...(period && scores(student, period)),
  ...(period && {
    achievements: {
      ...academics,
      name: "student_achievements",
      url: path`academic/student/achievement?pagination=false&student_id=${student.id}&academic_period_id=${period.id}`,
    },
  }),
});

export const programScore = (
  student: GuardianStudent,
  period: AcademicPeriod,
  program: number,
): Call<ProgramScore> => ({
  ...reports,
  showError: false,
  name: "student_program_score",
  url: "xtracurricula/student/report",
  params: { student: student.id, school: student.school_id, period: period.id, program },
});

/** Sends the guardian's answer to the homeroom teacher's remark. An empty text with `delete=1` deletes the answer. */
export const sendFeedback = (): Call => ({
  ...reports,
  name: "remark_feedback",
  method: "post",
  url: "evaluation/remarks/1/feedback/create",
});
