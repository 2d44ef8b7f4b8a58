/*
 * Answers requests about a lesson's pupils, a teacher's timetable and the reports on how pupils
 * took part. The class lists start with readScope, which checks the user's rights before any pupil
 * is read, and then turn each pupil of the class into a row with entryOf. Attendance marks are
 * only looked up here, while the create and update routes add reports to `db.scores.activeness` or
 * change them in place. New values are stored as positive numbers, and reportOf adds the sign for
 * passive pupils on the way out.
 */
import type { Context } from "hono";
import { Hono } from "hono";
import { body, ok, refuse } from "../answers";
import { timetable } from "../data/lessons";
import type { Activeness } from "../data/scores";
import { markerOf, teacherOf } from "../rights";
import { signedIn } from "../session";
import { db, newId } from "../state";

type Student = (typeof db.students)[number];

/**
 * A pupil in the fields of a lesson's list. `student_id` is the pupil's own id; `id` is that of the entry in the list.
 */
function entryOf(student: Student, lesson: number) {
  const { id, name, nis, nisn, class: class_name, ...enrolment } = student;
  // Lesson 3 and pupil 25 give the entry id 30,025, which is unique as long as pupil ids stay
  // below 10,000. The gender follows from the id: 1 to 6 give L, 7 to 12 give P, and 13 starts
  // again with L.
  return {
    ...enrolment,
    id: lesson * 10_000 + id,
    student_id: id,
    student_name: name,
    student_nis: nis,
    student_nisn: nisn,
    student_gender: (id - 1) % 12 < 6 ? "L" : "P",
    class: class_name,
    class_name,
  };
}

/** The class, course, lesson and day that a request asks about. `allow` refuses users who may not read of them. */
function readScope(c: Context, allow = teacherOf) {
  const query = c.req.query();
  const [room, course, lesson] = [query.class_id, query.course_id, query.course_schedule_id].map(Number);
  // A missing class id is NaN here, which `??` lets through and which equals no pupil's class. A
  // missing lesson becomes 0, because `||` replaces NaN as well.
  allow(c, room ?? 0, course);
  return { room: room ?? 0, course: course ?? 0, lesson: lesson || 0, date: query.date ?? "", query };
}

const markOf = (lesson: number, date: string, student: number) =>
  db.attendance.find((one) => one.lesson === lesson && one.date === date && one.student === student);

/** A part of the attendance service: the pupils of a lesson, and how they were marked. */
export const lessonAttendance = new Hono().get("/course/students", (c) => {
  const { room, lesson, date, query } = readScope(c, markerOf);
  const attendance_students = db.students
    .filter(({ class_id }) => class_id === room)
    .map((student) => {
      const entry = entryOf(student, lesson);
      const mark = markOf(lesson, date, student.id);
      return {
        ...entry,
        // The entry of a pupil who was marked has another id than before.
        id: mark ? 5_000_000 + entry.id : entry.id,
        course_id: Number(query.course_id),
        academic_period_id: Number(query.academic_period_id),
        attendance: mark?.status ?? null,
        notes: mark?.notes ?? "",
      };
    });
  return ok(c, { attendance_students });
});

/** A part of the academic service: a teacher's timetable. */
export const lessons = new Hono().get("/academic/teacher/schedules", (c) => {
  const { id } = signedIn(c);
  const day = c.req.query("day")?.toLowerCase();
  // Without a day the teacher gets all their lessons. Both sides are put in lower case, so the
  // spelling of the day may differ in that.
  return ok(
    c,
    timetable().filter((lesson) => lesson.instructor_id === id && (!day || lesson.day.toLowerCase() === day)),
  );
});

function reportOf({ student: student_id, period, course, date, value, ...fields }: Activeness) {
  const { school_id, class_id } = db.students.find(({ id }) => id === student_id) ?? {};
  const about = { student_id, school_id, class_id, period_id: period, course_id: course };
  const { perform = "active", remarks = "", session } = fields;
  // A stored 40 leaves as -40 for a passive pupil. Readers that compare strength must therefore
  // use the absolute value, as the ranking does.
  const score = perform === "passive" ? -value : value;
  return { ...about, value: score, perform, remarks, session, attendance_activity_date: date };
}

const reportsOn = (student: number, course: number, date: string) =>
  db.scores.activeness.filter((one) => one.student === student && one.course === course && one.date === date);

/** What was said of a pupil in one of a day's lessons. */
const activenessOf = (student: number, course: number, date: string, session: unknown) =>
  reportsOn(student, course, date).find((one) => !one.session || !session || String(one.session) === String(session));

interface Sent {
  student: { id: number; nisn?: string | null };
  course: { id: number };
  period: { id: number };
  attendance_activity_date: string;
  score?: { value: number };
  value?: number;
  perform: "active" | "passive";
  remarks?: string;
  session?: number;
}

async function readScore(c: Context) {
  const sent = (await body(c)) as unknown as Sent;
  const student = db.students.find(({ id }) => id === sent.student?.id) ?? refuse("Siswa tidak ditemukan.", 404);
  // The class is that of the stored pupil, not one named in the request, so the pupil has to be
  // found before the right can be checked.
  teacherOf(c, student.class_id, sent.course.id);
  const value = Number(sent.value ?? sent.score?.value);
  // Written as a negation so that NaN, from a missing or unreadable value, is refused too. 0 is
  // refused and 100 is accepted.
  if (!(value > 0 && value <= 100)) refuse("Nilai tidak valid.");
  const { perform, remarks, session, attendance_activity_date: date } = sent;
  // A session missing on either side matches any session, so a report stored without one stands
  // for the whole day in that course.
  const stored = activenessOf(student.id, sent.course.id, date, session);
  return { sent, stored, fields: { value, perform, remarks, session }, date };
}

/** A part of the reports service: how actively pupils took part in a lesson. */
export const activeness = new Hono()
  .get("/evaluation/activeness_daily/ranking", (c) => {
    const { room, course, date } = readScope(c);
    // A pupil with two reports on the day gets two rows, and one without reports gets none.
    // Sorting by absolute value puts -80 before -40, and the filters below keep that order.
    const rows = db.students
      .filter(({ class_id }) => class_id === room)
      .flatMap((student) =>
        reportsOn(student.id, course, date).map((stored) => ({ ...entryOf(student, 0), ...reportOf(stored) })),
      )
      .sort((one, other) => Math.abs(other.value) - Math.abs(one.value));
    const of = (perform: string) => rows.filter((row) => row.perform === perform);
    return ok(c, { active: of("active"), passive: of("passive") });
  })
  .get("/evaluation/activeness_daily/student/list", (c) => {
    const { room, course, lesson, date, query } = readScope(c);
    const attendance_students = db.students
      .filter(({ class_id }) => class_id === room)
      .map((student) => {
        const stored = activenessOf(student.id, course, date, query.session);
        // Pupils without a mark count as present here, whereas the attendance list above gives
        // null for them.
        const attendance = markOf(lesson, date, student.id)?.status ?? "present";
        return { ...entryOf(student, lesson), attendance, ...(stored && { report: reportOf(stored) }) };
      });
    return ok(c, { attendance_students });
  })
  .post("/evaluation/activeness_daily/create", async (c) => {
    const { sent, stored, fields, date } = await readScore(c);
    if (stored) refuse("Penilaian harian siswa ini sudah ada.");
    // Null is accepted for a pupil without the number; only leaving the field out is refused.
    if (sent.student.nisn === undefined) refuse("NISN harus disebut, meski tidak ada.");
    const about = { student: sent.student.id, course: sent.course.id, period: sent.period.id, date };
    const made = { ...about, ...fields, id: newId(db.scores.activeness) };
    db.scores.activeness.push(made);
    return ok(c, reportOf(made));
  })
  .post("/evaluation/activeness_daily/update", async (c) => {
    const { stored, fields } = await readScore(c);
    // Changes the stored report itself. Fields that the request leaves out are copied as undefined
    // and so clear the old ones, while pupil, course, period and date stay as they were.
    Object.assign(stored ?? refuse("Penilaian tidak ditemukan.", 404), fields);
    return ok(c);
  });
