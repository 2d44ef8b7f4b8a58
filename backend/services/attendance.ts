import { type Context, Hono } from "hono";
import type { AttendanceStatus } from "../../src/core/attendance";
import { body, ok, refuse } from "../answers";
import { meetings, timetable } from "../data/lessons";
import { programs } from "../data/scores";
import { cardCode } from "../data/students";
import { checks, leads, markerOf } from "../rights";
import { signedIn } from "../session";
import { db, type Journal, type Mark } from "../state";
import { checkOf } from "./picket";

interface Row {
  student_id: number;
  attendance?: AttendanceStatus | null;
  perform?: Mark["perform"] | null;
  notes?: string | null;
}

const isHeld = (lesson: number, date: string) => (one: { lesson: number; date: string }) =>
  one.lesson === lesson && one.date === date;

const lessonOf = (id: unknown) =>
  timetable().find((one) => one.id === Number(id)) ?? refuse("Jadwal tidak ditemukan.", 404);

/** A programme's meeting, for its tutor and whoever checks the school. */
function meetingOf(c: Context, id: unknown) {
  const meeting = meetings().find((one) => one.id === Number(id)) ?? refuse("Jadwal tidak ditemukan.", 404);
  if (!leads(c, meeting.program_id) && !checks(signedIn(c).id, meeting.school_id))
    refuse("Anda bukan tutor program ini.", 403);
  return meeting;
}

/** Notes these pupils anew; whoever is named without a status is there. */
function mark(lesson: number, date: string, rows: Row[]) {
  const held = isHeld(lesson, date);
  const named = new Set(rows.map(({ student_id }) => student_id));
  db.attendance = db.attendance.filter((one) => !held(one) || !named.has(one.student));
  for (const { student_id: student, attendance, notes, perform } of rows)
    db.attendance.push({
      ...{ lesson, date, student, status: attendance || "present" },
      ...(notes && { notes }),
      ...(perform && { perform }),
    });
}

/** The attendance service's part: who was there, in lessons and in programmes. */
export const attendance = new Hono()
  .post("/course/attendances", async (c) => {
    const { course_schedule_id, activity_date, students = [] } = await body(c);
    const { id, class_id, course_id } = lessonOf(course_schedule_id);
    markerOf(c, class_id, course_id);
    const date = String(activity_date);
    const named = students as Row[];
    const room = db.students.filter((one) => one.class_id === class_id);
    const rows = room.map((one) => ({ ...named.find((row) => row.student_id === one.id), student_id: one.id }));
    mark(id, date, rows);
    const missing = rows.filter(({ attendance }) => !["present", "late"].includes(attendance || "present"));
    const isLost = (score: { student: number; course: number; date: string }) =>
      score.course === course_id && score.date === date && missing.some((row) => row.student_id === score.student);
    db.scores.activeness = db.scores.activeness.filter((score) => !isLost(score));
    db.scores.daily = db.scores.daily.filter((score) => !isLost(score));
    return ok(c);
  })
  .get("/course/attendances/histories", (c) => {
    const lesson = lessonOf(c.req.query("course_schedule_id"));
    markerOf(c, lesson.class_id, lesson.course_id);
    const { year_start, year_end, semester } = lesson.academic_period ?? {};
    const days = new Set(db.attendance.filter((one) => one.lesson === lesson.id).map(({ date }) => date));
    const rows = [...days].sort().reverse();
    return ok(
      c,
      rows.map((activity_date, index) => ({
        id: index + 1,
        attendance_code: `ABS-${lesson.id}-${activity_date.replaceAll("-", "")}`,
        activity_date,
        academic_period_name: `${year_start}/${year_end} ${semester}`,
        class_level_name: lesson.class_level_name,
        class_name: lesson.class_name,
      })),
    );
  })
  .post("/program/attendances", async (c) => {
    const { program_schedule_id, activity_date, students = [] } = await body(c);
    const { id, program_id } = meetingOf(c, program_schedule_id);
    const pupils = programs.find((one) => one.id === program_id)?.students ?? [];
    const rows = (students as Row[]).filter(({ student_id }) => pupils.includes(student_id));
    mark(id, String(activity_date), rows);
    return ok(c);
  });

/**
 * The academic service's part: a programme's pupils can also be marked one by one, by number or card. Whatever isn't a
 * meeting is left to the activities.
 */
export const meetingMarks = new Hono().post("/attendance/students/:sign{nis|card}", async (c, next) => {
  const { event_id, nis, qrcode, date, status } = await body(c);
  if (!meetings().some(({ id }) => id === Number(event_id))) return next();
  const { id: lesson, program_id } = meetingOf(c, event_id);
  const isMeant = (one: { id: number; nis: string }) =>
    qrcode ? cardCode(one.id) === qrcode : one.nis === String(nis);
  const pupil = db.students.find(isMeant) ?? refuse("Siswa tidak ditemukan.", 404);
  const { id: student_id, name } = pupil;
  if (!programs.find((one) => one.id === program_id)?.students.includes(student_id))
    refuse(`${name} tidak mengikuti program ini.`, 404);
  const day = String(date);
  const before = db.attendance.find((one) => isHeld(lesson, day)(one) && one.student === student_id);
  mark(lesson, day, [{ ...before, student_id, attendance: (status ?? "present") as AttendanceStatus }]);
  return ok(c, { name, nis: pupil.nis, info: `Presensi ${name} berhasil dicatat` });
});

/** A journal as it was written, once for each lesson and day. */
const journalOf = (lesson: number, date = "") => {
  const found = db.journals.find(isHeld(lesson, date));
  return found && entryOf(found);
};
const entryOf = ({ id, written }: Journal) => ({ ...written, id });

function write(c: Context, lesson: number, written: Record<string, unknown>) {
  const date = String(written.date);
  if (!written.image) refuse("Gambar tidak boleh kosong.");
  if (journalOf(lesson, date)) refuse("Anda telah mengisi jurnal");
  const journal = { id: db.journals.length + 1, lesson, date, user: signedIn(c).id, written };
  db.journals.push(journal);
  return ok(c, entryOf(journal));
}

/** The academic service's part: who leads which programme when, and what was written about it and about lessons. */
export const journals = new Hono()
  .get("/academic/tutor/schedules", (c) => {
    const day = c.req.query("day")?.toLowerCase();
    return ok(
      c,
      meetings().filter((one) => leads(c, one.program_id) && one.day.toLowerCase() === day),
    );
  })
  .get("/academic/teacher/schedules/details", (c) => {
    const { id, class_id, course_id } = lessonOf(c.req.query("schedule_id"));
    markerOf(c, class_id, course_id);
    const date = c.req.query("date");
    return ok(c, { teaching_journal: journalOf(id, date), course_report: checkOf(id, date) });
  })
  .get("/academic/tutor/schedules/details", (c) => {
    const { id } = meetingOf(c, c.req.query("schedule_id"));
    return ok(c, { tutoring_journal: journalOf(id, c.req.query("date")) });
  })
  .post("/journal", async (c) => {
    const written = await body(c);
    const { id, class_id, course_id } = lessonOf(written.course_schedule_id);
    markerOf(c, class_id, course_id);
    return write(c, id, written);
  })
  .post("/journal/xtracurricular", async (c) => {
    const written = await body(c);
    return write(c, meetingOf(c, written.program_schedule_id).id, written);
  })
  .get("/journal/list", (c) => {
    const { id } = signedIn(c);
    const mine = db.journals.filter(({ user, lesson }) => user === id && lesson < 1000).map(entryOf);
    return ok(c, { items: mine.reverse() });
  });
