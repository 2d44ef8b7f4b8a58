import type { Context } from "hono";
import { Hono } from "hono";
import { body, ok, refuse } from "../answers";
import type { MadrasahScore } from "../data/scores";
import { teacherOf } from "../rights";
import { db, newId } from "../state";

const empty = (): MadrasahScore["values"] => ({
  score_student: { value: "", type: "number" },
  score_predicate: { value: "", type: "text" },
});

async function readRequest(c: Context) {
  const sent = await body(c);
  const student = db.students.find(({ id }) => id === Number(sent.student_id));
  const [course, period] = [Number(sent.course_id), Number(sent.academic_period_id)];
  teacherOf(c, student?.class_id, course);
  const about = { student: Number(sent.student_id), course, period };
  const stored = db.scores.madrasah.find(
    (one) => one.student === about.student && one.course === course && one.period === period,
  );
  return { sent, about, stored };
}

/** A part of the reports service: the results that teachers at madrasahs, the Islamic schools, enter. */
export const madrasah = new Hono()
  .post("/evaluation/madrasa/student", async (c) => {
    const { stored } = await readRequest(c);
    return ok(c, {
      id: stored?.id,
      values: stored?.values ?? empty(),
      teacher_notes: stored?.notes,
      values_in_number: stored?.values.score_student?.value,
      values_in_predicate: stored?.values.score_predicate?.value,
    });
  })
  .patch("/evaluation/madrasa/student", async (c) => {
    const { sent, about, stored } = await readRequest(c);
    const fields = { values: sent.values as MadrasahScore["values"], notes: String(sent.teacher_notes ?? "") };
    if (!Object.keys(fields.values ?? {}).length) refuse("Penilaian kosong.");
    if (stored) Object.assign(stored, fields);
    else db.scores.madrasah.push({ id: newId(db.scores.madrasah), ...about, ...fields });
    return ok(c);
  })
  .delete("/evaluation/madrasa/student", (c) => {
    const stored =
      db.scores.madrasah.find(({ id }) => id === Number(c.req.query("id"))) ?? refuse("Tidak ditemukan.", 404);
    teacherOf(c, db.students.find(({ id }) => id === stored.student)?.class_id, stored.course);
    db.scores.madrasah = db.scores.madrasah.filter((one) => one !== stored);
    return ok(c);
  });
