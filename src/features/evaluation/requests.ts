import type { PageData } from "../../core/records";
import { type Call, findRecord, path } from "../../core/request";
import { BRANCH_STUDENT_TYPE } from "../../settings/app";
import type { Competence, Curriculum, EvaluationType } from "./competences/types";
import { evaluationOf } from "./competences/types";
import type { CumulativeScores, DailyScore, ScoredCompetences } from "./scores/records";
import type { Subject } from "./subject";

type Id = number | string;

const academics = { endpoint: "endpointAcademics" } as const;
const reports = { endpoint: "endpointReports" } as const;

export const curriculumList = (school: Id): Call<PageData<Curriculum>> => ({
  ...academics,
  name: "curriculum",
  url: path`curriculum/list?school_id=${school}`,
});

interface CourseCompetences {
  curriculum?: Curriculum;
  course_id?: Id;
  class_level_id?: Id;
}

/** The competences that a lesson can be about: what pupils learn in the course. */
export const competenceList = ({ curriculum, ...lesson }: CourseCompetences): Call<PageData<Competence>> => ({
  ...academics,
  name: "competence",
  url: path`competence/list?curriculum_id=${curriculum?.id ?? ""}`,
  params: { course_id: lesson.course_id, class_level_id: lesson.class_level_id },
});

export const programCompetenceList = (program: Id = ""): Call<PageData<Competence>> => ({
  ...academics,
  name: "competence",
  url: path`competence/program/list?program_id=${program}`,
});

/** The competences in which pupils are scored, and which scores the teacher types for each type of competence. */
export const scoredCompetences = (
  type: EvaluationType,
  { school, level, course }: Subject,
): Call<ScoredCompetences> => ({
  ...reports,
  name: "competencies",
  method: "post",
  url: `curricula/${type}/list`,
  body: { class_level_id: level?.id, course_id: course?.id, school_id: school.id },
});

/** The requests for the daily scores of one type. */
export function dailyScoresOf(type: EvaluationType) {
  const { path: kind } = evaluationOf(type);
  const change = { ...reports, name: "daily_score", method: "post", needsData: true } as const;
  return {
    list: (student: Id, { course, period, classId }: Subject): Call<PageData<DailyScore>> => ({
      ...reports,
      name: `${kind}_evaluation_${student}`,
      optional: "anyRefusal",
      url: `evaluation/${kind}/all`,
      params: { student, course: course?.id, period: period.id, class: classId },
    }),
    create: (): Call<DailyScore> => ({ ...change, url: `evaluation/${kind}` }),
    update: (body: object): Call<DailyScore> => ({ ...change, url: `evaluation/${kind}/update`, body }),
    /** Deletes a score, although the service takes this as a GET. */
    remove: (id: Id): Call<DailyScore> => ({ ...change, method: "get", url: path`evaluation/${kind}/${id}/delete` }),
  };
}

const cumulativeNames = {
  course: "competence_cumulative_score",
  non_course: "non_competence_cumulative_score",
} as const;

/** What a pupil's scores in one semester add up to: in a course (`course`), or for attitudes (`non_course`). */
export const cumulativeScores = (
  of: keyof typeof cumulativeNames,
  student_id: Id,
  { school, level, classId, period, course }: Subject,
): Call<CumulativeScores | null> => ({
  ...reports,
  name: `${cumulativeNames[of]}_${student_id}`,
  method: "post",
  url: `evaluation/cumulative/${of}/list`,
  body: {
    class_id: classId,
    class_level_id: level?.id,
    course_id: course?.id,
    period_id: period.id,
    school_id: school.id,
    student_id,
  },
});

export const calculateScore = (): Call => ({
  ...reports,
  name: "cumulative_score",
  method: "post",
  url: "evaluation/cumulative/semester/calculate",
  needsData: true,
});

/** The names of `cumulativeScores`, to reload them when a pupil's daily scores have changed. */
export const summariesOf = (student: Id) => Object.values(cumulativeNames).map((name) => `${name}_${student}`);

/** The remark on a pupil's report card. */
export const remark = (student: Id, { period, school, level }: Subject): Call<{ remarks?: string } | null> => ({
  ...reports,
  name: `remarks_${student}`,
  optional: "anyRefusal",
  url: "evaluation/remarks",
  params: { period: period.id, student, school: school.id, class_level: level?.id },
});

export const writeRemark = (deed: "create" | "update", body: object): Call<{ remarks?: string }> => ({
  ...reports,
  name: "write_remark",
  method: "post",
  url: `evaluation/remarks/${deed}`,
  body,
});

export interface StudentProfile {
  app_id: string;
  id: number;
  nis: string;
  name: string;
}

/** Finds a pupil by their number or by the code on their card. If there is none, the user is told. */
export const getStudentProfile = (nis: string): Promise<StudentProfile | undefined> =>
  findRecord(
    { ...academics, method: "post", url: "e-attendance/student/profile/scan", body: { nis } },
    `${BRANCH_STUDENT_TYPE} tidak ditemukan.`,
  );
