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

async function asked(c: Context) {
  const sent = await body(c);
  const student = db.students.find(({ id }) => id === Number(sent.student_id));
  const [course, period] = [Number(sent.course_id), Number(sent.academic_period_id)];
  teacherOf(c, student?.class_id, course);
  const about = { student: Number(sent.student_id), course, period };
  const held = db.scores.madrasah.find(
    (one) => one.student === about.student && one.course === course && one.period === period,
  );
  return { sent, about, held };
}

/** A part of the reports service: what madrasahs ask of their teachers. */
export const madrasah = new Hono()
  .post("/evaluation/madrasa/student", async (c) => {
    const { held } = await asked(c);
    return ok(c, {
      id: held?.id,
      values: held?.values ?? empty(),
      teacher_notes: held?.notes,
      values_in_number: held?.values.score_student?.value,
      values_in_predicate: held?.values.score_predicate?.value,
    });
  })
  .patch("/evaluation/madrasa/student", async (c) => {
    const { sent, about, held } = await asked(c);
    const said = { values: sent.values as MadrasahScore["values"], notes: String(sent.teacher_notes ?? "") };
    if (!Object.keys(said.values ?? {}).length) refuse("Penilaian kosong.");
    if (held) Object.assign(held, said);
    else db.scores.madrasah.push({ id: newId(db.scores.madrasah), ...about, ...said });
    return ok(c);
  })
  .delete("/evaluation/madrasa/student", (c) => {
    const held =
      db.scores.madrasah.find(({ id }) => id === Number(c.req.query("id"))) ?? refuse("Tidak ditemukan.", 404);
    teacherOf(c, db.students.find(({ id }) => id === held.student)?.class_id, held.course);
    db.scores.madrasah = db.scores.madrasah.filter((one) => one !== held);
    return ok(c);
  });
