/*
 * Shows guardians the exams for their pupils' classes, takes their answers and lists what they
 * have handed in. Rights are checked against the stored pupils and their classes, either for one
 * named pupil or, in examFor, for any pupil of the user. A set of answers goes into `db.handIns`,
 * which then also hides the questions from that user.
 */
import { Hono } from "hono";
import { ok, page, refuse } from "../answers";
import { now } from "../clock";
import { exams } from "../data/exams";
import { guardianOf, isGuardian } from "../rights";
import { signedIn } from "../session";
import { db, type HandIn } from "../state";
import { pupilOf } from "./guardian";

const examOf = (id: unknown) => exams().find((one) => one.id === Number(id)) ?? refuse("Ujian tidak ditemukan.", 404);

/** An exam, only for guardians of a pupil in one of its classes. */
function examFor(user: number, id: unknown) {
  const exam = examOf(id);
  // Both conditions must hold for the same pupil: being in one of the exam's classes, and having
  // this user as guardian.
  const concerned = db.students.some((pupil) => exam.classes.includes(pupil.class_id) && isGuardian(user, pupil.id));
  return concerned ? exam : refuse("Ujian ini bukan untuk Anda.", 403);
}

/**
 * Counted by user and not by pupil, so a parent with two children in the exam's classes still
 * answers once.
 */
const handedIn = (user: number, exam: number) => db.handIns.some((one) => one.user === user && one.exam === exam);

/** An exam that a user has handed in, with the answers. */
function handedInExam({ exam, created_on, answers }: HandIn) {
  const { classes: _, ...survey } = examOf(exam);
  const exam_questions = survey.exam_questions.map((question) => ({
    ...question,
    question_answers: answers.filter(({ question_id }) => question_id === question.id),
  }));
  return { survey_name: survey.exam_name, created_on, survey: { ...survey, exam_questions } };
}

/** The learning service: exams in which a school asks the parents of some classes. Each parent can answer once. */
export const lms = new Hono()
  .get("/exam/list", (c) => {
    const { student_id, class_id } = c.req.query();
    guardianOf(c, Number(student_id));
    const room = pupilOf(student_id).class_id;
    if (room !== Number(class_id)) refuse("Santri ini tidak berada di kelas tersebut.");
    const found = exams().filter(({ classes }) => classes.includes(room));
    return ok(c, page(found, c.req.query()));
  })
  .get("/exam/question", (c) => {
    const { id } = signedIn(c);
    const exam = examFor(id, c.req.query("exam_id"));
    // Null tells the caller that this user has already answered.
    return ok(c, handedIn(id, exam.id) ? null : exam);
  })
  .get("/survey/responden/histories", (c) => {
    const { id } = signedIn(c);
    return ok(c, db.handIns.filter(({ user }) => user === id).map(handedInExam));
  })
  .post("/survey/responden/histories", async (c) => {
    const { id: user } = signedIn(c);
    const answers: HandIn["answers"] = await c.req.json();
    // The first answer names the exam. An empty list gives no id, so examOf refuses it as not
    // found.
    const exam = examFor(user, answers[0]?.survey_id);
    // The time is read once, so the moment checked against the opening dates is also the one
    // stored. Both limits are included.
    const created_on = now();
    if (handedIn(user, exam.id)) refuse("Anda telah mengikuti ujian ini.");
    if (created_on < exam.date_start || created_on > exam.date_end) refuse("Ujian ini tidak sedang dibuka.");
    if (!exam.exam_questions.every(({ id }) => answers.some(({ question_id }) => question_id === id)))
      refuse("Harap jawab semua pertanyaan.");
    db.handIns.unshift({ user, exam: exam.id, created_on, answers });
    return ok(c);
  });
