import type { PageData } from "../../../core/records";
import { type Call, path } from "../../../core/request";
import type { AcademicStudent } from "../../students";
import type { HomeroomClass, HomeroomParams, LksEvaluation, LksKind, LksTheme } from "./records";

export const homeroomClasses = (): Call<HomeroomClass[]> => ({
  name: "homeroom",
  // After the holidays, the classes belong to a new semester.
  ofToday: true,
  endpoint: "endpointAcademics",
  url: "homeroom/class/list",
});

export const classStudents = (homeroom: HomeroomClass): Call<PageData<AcademicStudent>> => ({
  name: `students_${homeroom.school_id}_${homeroom.class_id}`,
  endpoint: "endpointAcademics",
  url: "academic/student/list",
  params: {
    pagination: false,
    school_id: homeroom.school_id,
    academic_period_id: homeroom.academic_period_id,
    teacher_id: homeroom.teacher_id,
    class_id: homeroom.class_id,
  },
});

const lks = { endpoint: "endpointReports" } as const;

export const lksEvaluations = (kind: LksKind, { homeroom, student }: HomeroomParams): Call<LksEvaluation[]> => ({
  ...lks,
  name: `lks_evaluation_${kind}_${student.id}`,
  url: `evaluation/lks/${kind}`,
  params: {
    student: student.id,
    period: homeroom.academic_period_id,
    class_level: student.class_level_id,
    school: student.school_id,
  },
});

export const lksThemes = (school = 0): Call<LksTheme[]> => ({
  ...lks,
  name: "tema",
  url: path`evaluation/lks/list?school_id=${school}`,
});

export const changeLks = (deed: "create" | "update" | "delete", body: object): Call<LksEvaluation> => ({
  ...lks,
  name: "change_lks",
  method: "post",
  url: `evaluation/lks/${deed}`,
  body,
});

/** Sends the pupil's guardians a notice about an evaluation. */
export const notifyGuardians = (): Call => ({
  ...lks,
  name: "notify_lks",
  method: "post",
  url: "evaluation/lks/send_notification",
});
