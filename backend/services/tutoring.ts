/*
 * Lets tutors keep the competences of their programmes, and lets teachers and tutors check in at
 * lessons. Both halves settle first whether the user may act: `leaderOf` guards programmes and
 * `teacherOf` guards courses, and data is returned or changed after that. Competences live in
 * `db.materials`, which the teaching service also reads, and carry a log of changes. Check-ins
 * live in `db.educators` and are matched by lesson, date and user.
 */
import { type Context, Hono } from "hono";
import { body, ok, page, refuse } from "../answers";
import { now } from "../clock";
import type { Material } from "../data/duties";
import { meetings, timetable } from "../data/lessons";
import { periods } from "../data/periods";
import { programs } from "../data/scores";
import { schools } from "../data/students";
import { leads, teacherOf } from "../rights";
import { signedIn } from "../session";
import { db, newId } from "../state";

/** Only for the programme's tutor. */
function leaderOf(c: Context, program: unknown) {
  // Returns the signed-in user on success, so callers can check and learn who acts in one call.
  if (!leads(c, Number(program))) refuse("Anda bukan tutor program ini.", 403);
  return signedIn(c);
}

function materialOf(c: Context): Material {
  const found = db.materials.find(({ id }) => id === Number(c.req.param("id"))) ?? refuse("Kompetensi tidak ada.", 404);
  // The programme is taken from the stored material, not from the request, so naming another
  // programme doesn't help.
  leaderOf(c, found.program);
  return found;
}

async function titleIn(c: Context) {
  const { title } = await body(c);
  // `||` and not `??`, because a title of nothing but spaces trims to an empty string and has to
  // be refused too.
  return String(title ?? "").trim() || refuse("Kompetensi tidak boleh kosong.");
}

/** A part of the academic service: the programmes that tutors lead, and what is taught there. */
export const tutoring = new Hono()
  .get("/academic/program/tutor/list", (c) => {
    const school = schools.find(({ id }) => id === Number(c.req.query("school_id")));
    const [period] = periods();
    const mine = meetings().filter((one, index, all) => {
      // A programme has several meetings but should appear once. With programme ids [3, 3, 5],
      // `findIndex` gives 0, 0 and 2, so the entries at 0 and 2 stay.
      const first = all.findIndex(({ program_id }) => program_id === one.program_id) === index;
      return first && one.school_id === school?.id && leads(c, one.program_id);
    });
    return ok(
      c,
      mine.map(({ program_id, program }) => ({
        id: program_id + 800,
        program_id,
        program_name: program.name,
        school_id: school?.id,
        school_name: school?.name,
        academic_period_name: `${period?.year_start}/${period?.year_end} ${period?.semester}`,
        name: `${program.name} ${school?.name}`,
      })),
    );
  })
  .get("/academic/tutor/program/competencies", (c) => {
    const { program_id, school_id: _, ...query } = c.req.query();
    leaderOf(c, program_id);
    const rows = db.materials.filter(({ program }) => program === Number(program_id));
    return ok(c, page(rows, query));
  })
  .post("/academic/tutor/program/competencies", async (c) => {
    const { program, creator_name } = await body(c);
    // Without a programme the id is undefined, and `leaderOf` gets NaN to judge.
    const { id: wanted } = (program ?? {}) as { id?: number };
    const { name: by } = leaderOf(c, wanted);
    const { id } = programs.find((one) => one.id === wanted) ?? refuse("Program tidak ditemukan.", 404);
    // The literal is finished before the push, so a refused title leaves nothing stored. `titleIn`
    // reads the body a second time, which `body` has to allow.
    const material: Material = {
      id: newId(db.materials),
      program: id,
      title: await titleIn(c),
      creator: { name: String(creator_name) },
      update_logs: [{ status: "create", by, on: now() }],
    };
    db.materials.push(material);
    return ok(c, material);
  })
  .post("/academic/tutor/program/competencies/:id/update", async (c) => {
    const material = materialOf(c);
    // A refused title stops here, before the old one is replaced or the log grows.
    material.title = await titleIn(c);
    material.update_logs.push({ status: "update", by: signedIn(c).name, on: now() });
    return ok(c, material);
  })
  .post("/academic/tutor/program/competencies/:id/delete", (c) => {
    const material = materialOf(c);
    // Removes the very object that `materialOf` found and puts a new array in place of the old.
    db.materials = db.materials.filter((one) => one !== material);
    return ok(c);
  });

/** The timetable's entries for a class's course, only for its teachers, or for a programme, only for its tutor. */
function givenBy(c: Context, sent: Record<string, unknown>) {
  // The route's pattern admits just "course" and "program", so what gets past this branch is a
  // course.
  if (c.req.param("kind") === "program") {
    leaderOf(c, sent.program_id);
    // Compared without conversion, so the body has to send the id as a number; the same holds for
    // the class and course below.
    return meetings().filter((one) => one.program_id === sent.program_id);
  }
  teacherOf(c, Number(sent.class_id), Number(sent.course_id));
  return timetable().filter((one) => one.class_id === sent.class_id && one.course_id === sent.course_id);
}

/** A part of the attendance service: teachers and tutors check in at their own lessons and meetings. */
export const educators = new Hono()
  .post("/teacher/:kind{course|program}/attendances/check", async (c) => {
    const sent = await body(c);
    const given = givenBy(c, sent).map(({ id }) => id);
    const { id: user } = signedIn(c);
    const isMeant = (one: { lesson: number; date: string; user: number }) =>
      one.user === user && one.date === sent.date && given.includes(one.lesson);
    // Without a check-in so far, `find` gives undefined, and that is what `ok` receives.
    return ok(c, db.educators.find(isMeant));
  })
  .post("/teacher/:kind{course|program}/attendances/checkin", async (c) => {
    const sent = await body(c);
    // Courses and programmes name the lesson differently in the body; the course's field wins if
    // both are present.
    const lesson = Number(sent.course_schedule_id ?? sent.program_schedule_id);
    // Having the right to the course isn't enough: the lesson must be one of its own timetable
    // entries.
    if (!givenBy(c, sent).some(({ id }) => id === lesson)) refuse("Jadwal tidak ditemukan.", 404);
    if (!sent.selfie) refuse("Foto tidak boleh kosong.");
    const { id: user } = signedIn(c);
    const date = String(sent.date);
    // One check-in per lesson, date and user. The date is the one the client sent, while
    // `created_on` below is the service's clock.
    if (db.educators.some((one) => one.lesson === lesson && one.date === date && one.user === user))
      refuse("Anda telah melakukan checkin.");
    const checkin = { lesson, date, user, selfie: String(sent.selfie), created_on: now() };
    db.educators.push(checkin);
    return ok(c, checkin);
  });
