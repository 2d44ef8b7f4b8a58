/*
 * Supplies the choices that come before entering scores: schools, courses, programmes, curricula
 * and competences, and also the pupils of a programme with their marks for a day. Teachers' lists
 * start from the lessons that `taughtBy` gives for the signed-in user, tutors' lists from the
 * programmes that `leads` accepts. Most lists pass through `whole`, which gives them the shape of
 * a paged reply. The rows get ids of their own beside the ids of the things they refer to.
 */
import { type Context, Hono } from "hono";
import { body, ok, page, refuse } from "../answers";
import { recordId } from "../applications";
import { taughtBy } from "../data/lessons";
import { competences, courses, programs } from "../data/scores";
import { classes, schools } from "../data/students";
import { isPicketOfficer, leads } from "../rights";
import { signedIn } from "../session";
import { db } from "../state";

/**
 * The weights add up to 100 (40 + 20 + 40). The same three are sent with each course.
 */
const assessments = [
  { id: 1, type: "Ulangan Harian", weight: 40 },
  { id: 2, type: "Tugas", weight: 20 },
  { id: 3, type: "Ujian", weight: 40 },
];

const schoolOf = (room: number) => classes.find(({ id }) => id === room)?.school_id;
/**
 * The flag is a string because `page` is otherwise given query parameters, which are strings.
 */
const whole = (c: Context, rows: object[]) => ok(c, page(rows, { pagination: "false" }));
/**
 * Filters the schools instead of mapping the ids, so repeats collapse: ids [4, 4, 2] give at most
 * two rows, in the order of `schools`. An undefined id, from a class that `schoolOf` doesn't know,
 * matches no school. The row's `id` is just its position in this reply.
 */
const places = (ids: (number | undefined)[], more: object) =>
  schools
    .filter(({ id }) => ids.includes(id))
    .map(({ id, name }, index) => ({ id: index + 1, school_id: id, school_name: name, ...more }));

/** A part of the academic service: the lists from which teachers and tutors choose before they enter scores. */
export const teaching = new Hono()
  .get("/academic/teacher/list/v2", (c) => {
    const { id } = signedIn(c);
    return whole(
      c,
      places(
        taughtBy(id).map(({ room }) => schoolOf(room)),
        { teacher_id: recordId(id, "teacher") },
      ),
    );
  })
  .get("/academic/course/instructor", (c) => {
    const { id, name: teacher_name } = signedIn(c);
    const teacher_id = recordId(id, "teacher");
    // Also refuses users without a teacher record: their `teacher_id` is undefined, which no
    // number equals.
    if (Number(c.req.query("teacher_id")) !== teacher_id) refuse("Guru tidak dikenal.", 403);
    const taught = taughtBy(id, Number(c.req.query("class_id"))).map(({ course }) => course);
    const rows = courses
      .filter((course) => taught.includes(course.id))
      .map(({ id, name, group }) => ({
        id: id + 700,
        course_id: id,
        course_name: name,
        course_group_id: group && 1,
        course_group_name: group,
        course_assessments: assessments,
        teacher_id,
        teacher_name,
      }));
    return whole(c, rows);
  })
  .get("/academic/program/tutor", (c) => {
    const mine = programs.filter(({ id }) => leads(c, id));
    return whole(
      c,
      mine.map(({ id, name }) => ({ id: id + 800, program_id: id, program_name: name })),
    );
  })
  .post("/e-attendance/student/profile/scan", async (c) => {
    const { nis } = await body(c);
    const { id, name } = db.students.find((one) => one.nis === nis) ?? refuse("Siswa tidak ditemukan.", 404);
    return ok(c, { app_id: "id.orvane.app.lumora", id, nis, name });
  })
  .get("/curriculum/list", (c) => whole(c, [{ id: 1, name: "Kurikulum Merdeka" }]))
  .get("/competence/list", (c) => {
    const course = Number(c.req.query("course_id"));
    return whole(
      c,
      competences.filter((one) => one.course === course).map((one) => ({ ...one, competency_id: one.id })),
    );
  })
  .get("/competence/program/list", (c) => {
    const program = Number(c.req.query("program_id"));
    // These are the materials that tutors edit in the tutoring service; creator and change log are
    // left out.
    return whole(
      c,
      db.materials.filter((one) => one.program === program).map(({ id, title }) => ({ id, title })),
    );
  });

/** A part of the attendance service: the pupils of a programme, and how they were marked on one day. */
export const programStudents = new Hono().get("/program/students", (c) => {
  const { tutor_id, program_schedule_id, school_id, date } = c.req.query();
  const program = Number(c.req.query("program_id"));
  const { id: user } = signedIn(c);
  // Leading the programme is enough when no `tutor_id` is sent; one that is sent must be the
  // user's own. Others get in just as picket officers of the named school.
  const isTutor = leads(c, program) && (!tutor_id || Number(tutor_id) === recordId(user, "tutor"));
  if (!isTutor && !isPicketOfficer(user, Number(school_id))) refuse("Anda bukan tutor program ini.", 403);
  const marks = db.attendance.filter((one) => one.lesson === Number(program_schedule_id) && one.date === date);
  const markOf = (pupil: number) => {
    // A pupil without a mark that day still gets a row, with null for attendance and performance
    // and empty notes.
    const { status: attendance = null, perform = null, notes = "" } = marks.find((one) => one.student === pupil) ?? {};
    return { attendance, perform, notes };
  };
  const pupils = programs.find(({ id }) => id === program)?.students ?? [];
  const attendance_students = db.students
    .filter(({ id }) => pupils.includes(id))
    .map(({ id, name, nis, nisn, ...enrolment }) => ({
      ...enrolment,
      id: 900_000 + id,
      student_id: id,
      student_name: name,
      student_nis: nis,
      student_nisn: nisn,
      ...markOf(id),
    }));
  return ok(c, { attendance_students });
});
