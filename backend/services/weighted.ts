import type { Context } from "hono";
import { Hono } from "hono";
import { body, ok, page, refuse } from "../answers";
import type { WeightedScore } from "../data/scores";
import { teacherOf } from "../rights";
import { db, newId } from "../state";

const roomOf = (student: unknown) => db.students.find(({ id }) => id === Number(student))?.class_id;

function storedScore(c: Context, id: unknown): WeightedScore {
  const score = db.scores.weighted.find((one) => one.id === Number(id)) ?? refuse("Nilai tidak ditemukan.", 404);
  teacherOf(c, roomOf(score.student), score.course);
  return score;
}

const scoresOf = ({ student, course }: Pick<WeightedScore, "student" | "course">) =>
  db.scores.weighted.filter((one) => one.student === student && one.course === course);

/** A part of the academic service: the scores of the single tests that make up a course's result. */
export const weighted = new Hono()
  .get("/academic/student/assessment/history", (c) => {
    const [student = 0, course = 0] = [c.req.query("student_id"), c.req.query("course_id")].map(Number);
    teacherOf(c, roomOf(student), course);
    const scores = scoresOf({ student, course });
    const items = scores.length ? [{ guardian_reply: "", student_assessment_scores: scores }] : [];
    return ok(c, page(items, { pagination: "false" }));
  })
  .post("/academic/student/assessment", async (c) => {
    const { student_id, course_id, scores } = await body(c);
    const about = { student: Number(student_id), course: Number(course_id) };
    teacherOf(c, roomOf(student_id), about.course);
    const given = scoresOf(about).map(({ assessment_id }) => assessment_id);
    if ((scores as WeightedScore[]).some(({ assessment_id }) => given.includes(assessment_id)))
      refuse("Nilai indikator ini sudah ada.");
    for (const score of scores as WeightedScore[])
      db.scores.weighted.push({ ...score, ...about, id: newId(db.scores.weighted) });
    return ok(c);
  })
  .patch("/academic/student/assessment", async (c) => {
    const { id, score } = await body(c);
    Object.assign(storedScore(c, id), { score });
    return ok(c);
  })
  .post("/academic/student/assessment/delete", async (c) => {
    const { id } = await body(c);
    const gone = (id as number[]).map((one) => storedScore(c, one));
    db.scores.weighted = db.scores.weighted.filter((one) => !gone.includes(one));
    return ok(c);
  });
