import type { Call } from "../../../core/request";
import type { ScoringParams } from "../scoring/records";
import { idOf, type StudentRow } from "../students";
import type { MadrasahEvaluation } from "./records";

type Id = number | string;
type ScoredStudent = StudentRow & { course_id?: Id; academic_period_id?: Id };

/** The fields that name the pupil and the course of an evaluation. */
export const aboutOf = ({ student, academic }: ScoringParams) => {
  const { school_id, class_id, course_id, academic_period_id }: ScoredStudent = student;
  return {
    school_id,
    class_id,
    student_id: idOf(student),
    course_id: course_id ?? academic.mapel_id_input,
    academic_period_id: academic_period_id ?? academic.year_id_input,
  };
};

const service = { endpoint: "endpointReports", url: "evaluation/madrasa/student" } as const;

export const madrasahEvaluation = (params: ScoringParams): Call<MadrasahEvaluation | null> => ({
  ...service,
  name: `madrasah_${idOf(params.student)}`,
  method: "post",
  body: aboutOf(params),
});

export const saveMadrasah = (): Call => ({ ...service, name: "save_madrasah", method: "patch" });
export const removeMadrasah = (id: Id = ""): Call => ({
  ...service,
  name: "remove_madrasah",
  method: "delete",
  params: { id },
});
