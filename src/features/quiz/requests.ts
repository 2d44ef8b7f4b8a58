import type { PageData } from "../../core/records";
import { type Call, path } from "../../core/request";
import type { Exam, QuizHistoryEntry } from "./records";

const lms = { endpoint: "endpointLMS" } as const;
/** Leaves out the parameters that ask for one page: these services always send the whole list. */
const whole = { pagination: undefined, page: undefined, size: undefined };

/** The exams of a pupil's class. */
export const getQuizList = (student: { id: number; class_id?: number }): Call<PageData<Exam>> => ({
  ...lms,
  name: "exam_list",
  url: path`exam/list?pagination=false&student_id=${student.id}&class_id=${student.class_id ?? ""}`,
  params: whole,
});

/** An exam with its questions. The service sends null once the user has handed in their answers. */
export const getQuiz = (id: number): Call<Exam | null> => ({
  ...lms,
  name: "exam",
  optional: true,
  url: path`exam/question?exam_id=${id}`,
});

/** All exams that the user has handed in, whichever pupil they were about. */
export const getQuizHistory = (): Call<QuizHistoryEntry[]> => ({
  ...lms,
  name: "exam_history",
  url: "survey/responden/histories",
  params: whole,
});

/** Hands in an exam. The body is the list of answers. */
export const postQuiz = (): Call => ({
  ...lms,
  name: "hand_in_exam",
  method: "post",
  url: "survey/responden/histories",
});
