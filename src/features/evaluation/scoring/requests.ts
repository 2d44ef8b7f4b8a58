import type { PageData } from "../../../core/records";
import { type Call, path } from "../../../core/request";
import { idOf, type StudentRow } from "../students";
import type {
  ClassRow,
  DailyRankingRow,
  ExtracurricularReport,
  PeriodRow,
  ProgramRow,
  SchoolRow,
  ScoringParams,
  UserType,
} from "./records";
import type { InstructorCourse, ScoringSelection } from "./selection";

type Id = number | string;

const academics = { endpoint: "endpointAcademics" } as const;
const reports = { endpoint: "endpointReports" } as const;

export const schoolsOfTeacher = (user: Id): Call<PageData<SchoolRow>> => ({
  ...academics,
  name: "teacher_schools",
  url: path`academic/teacher/list/v2?user_id=${user}`,
});

export const schoolsOfTutor = (): Call<PageData<SchoolRow>> => ({
  ...academics,
  name: "tutor_schools",
  url: "academic/tutor/school/list?pagination=false",
});

export const classes = ({ school_id_input }: ScoringSelection): Call<PageData<ClassRow>> => ({
  ...academics,
  name: "scoring_classes",
  url: path`academic/school/class/list?pagination=false&page=0&size=10&school_id=${school_id_input}`,
});

export const periods = ({ school_id_input }: ScoringSelection): Call<PageData<PeriodRow>> => ({
  ...academics,
  name: "scoring_periods",
  url: path`academic/period?status=1&school_id=${school_id_input}`,
});

export const courses = (chosen: ScoringSelection, teacher: Id): Call<PageData<InstructorCourse>> => ({
  ...academics,
  name: "scoring_courses",
  url: "academic/course/instructor",
  params: {
    academic_period_id: chosen.year_id_input,
    school_id: chosen.school_id_input,
    class_id: chosen.class_id_input,
    teacher_id: teacher,
    pagination: false,
  },
});

export const programs = ({ school_id_input, year_id_input }: ScoringSelection): Call<PageData<ProgramRow>> => ({
  ...academics,
  name: "scoring_programs",
  url: path`academic/program/tutor?school_id=${school_id_input}&academic_period_id=${year_id_input}`,
});

/** The pupils of a class in a course, or of a programme. */
export const scoredStudents = (
  userType: UserType,
  chosen: ScoringSelection,
  who: Id,
): Call<{ attendance_students?: StudentRow[] } | null> => {
  const { school_id_input: school_id, year_id_input: academic_period_id, mapel_id_input, class_id_input } = chosen;
  const about = { school_id, academic_period_id };
  const program_id = chosen.program_id || undefined;
  return {
    name: "siswa",
    optional: true,
    endpoint: "endpointAttendance",
    ...(userType === "Tutor"
      ? { url: "program/students", params: { ...about, tutor_id: who, program_id } }
      : {
          url: "course/students",
          params: { ...about, teacher_id: who, course_id: mapel_id_input, program_id, class_id: class_id_input },
        }),
  };
};

export const programReport = ({ student, academic }: ScoringParams): Call<ExtracurricularReport | null> => ({
  ...reports,
  name: `xtracurricula_${idOf(student)}`,
  optional: "anyRefusal",
  showError: false,
  url: "xtracurricula/student/report",
  params: {
    student: idOf(student),
    school: student.school_id ?? academic.school_id_input,
    period: academic.year_id_input,
    program: academic.program_id,
  },
});

export const writeProgramReport = (deed: "report" | "update", body: object): Call<ExtracurricularReport> => ({
  ...reports,
  name: "write_program_report",
  method: "post",
  url: `xtracurricula/student/${deed}`,
  body,
});

export const dailyRanking = (chosen: ScoringSelection): Call<DailyRankingRow[]> => ({
  ...reports,
  name: "all_daily_ranking",
  url: "evaluation/activeness_daily/all/ranking",
  params: {
    school_id: chosen.school_id_input,
    period_id: chosen.year_id_input,
    course_id: chosen.mapel_id_input,
    class_id: chosen.class_id_input,
  },
});
