import { type Context, Hono } from "hono";
import type { AttendanceStatus } from "../../src/core/attendance";
import { body, ok, refuse } from "../answers";
import { meetings, timetable } from "../data/lessons";
import { programs } from "../data/scores";
import { cardCode } from "../data/students";
import { isPicketOfficer, leads, markerOf } from "../rights";
import { signedIn } from "../session";
import { db, type Journal, type Mark } from "../state";
import { checkOf } from "./picket";

interface Row {
  student_id: number;
  attendance?: AttendanceStatus | null;
  perform?: Mark["perform"] | null;
  notes?: string | null;
}

const isAt = (lesson: number, date: string) => (one: { lesson: number; date: string }) =>
  one.lesson === lesson && one.date === date;

const lessonOf = (id: unknown) =>
  timetable().find((one) => one.id === Number(id)) ?? refuse("Jadwal tidak ditemukan.", 404);

/** A programme's meeting, only for its tutor and the school's picket officers. */
function meetingOf(c: Context, id: unknown) {
  const meeting = meetings().find((one) => one.id === Number(id)) ?? refuse("Jadwal tidak ditemukan.", 404);
  if (!leads(c, meeting.program_id) && !isPicketOfficer(signedIn(c).id, meeting.school_id))
    refuse("Anda bukan tutor program ini.", 403);
  return meeting;
}

/** Replaces the marks of these pupils for one lesson and day. A row without a status marks the pupil as present. */
function markPupils(lesson: number, date: string, rows: Row[]) {
  const isReplaced = isAt(lesson, date);
  const named = new Set(rows.map(({ student_id }) => student_id));
  db.attendance = db.attendance.filter((one) => !isReplaced(one) || !named.has(one.student));
  for (const { student_id: student, attendance, notes, perform } of rows)
    db.attendance.push({
      ...{ lesson, date, student, status: attendance || "present" },
      ...(notes && { notes }),
      ...(perform && { perform }),
    });
}

/** A part of the attendance service: teachers and tutors mark which pupils were there. */
export const attendance = new Hono()
  .post("/course/attendances", async (c) => {
    const { course_schedule_id, activity_date, students = [] } = await body(c);
    const { id, class_id, course_id } = lessonOf(course_schedule_id);
    markerOf(c, class_id, course_id);
    const date = String(activity_date);
    const named = students as Row[];
    const room = db.students.filter((one) => one.class_id === class_id);
    const rows = room.map((one) => ({ ...named.find((row) => row.student_id === one.id), student_id: one.id }));
    markPupils(id, date, rows);
    const absent = rows.filter(({ attendance }) => !["present", "late"].includes(attendance || "present"));
    // A pupil who wasn't there loses the scores that the teacher has given for this lesson.
    const isLost = (score: { student: number; course: number; date: string }) =>
      score.course === course_id && score.date === date && absent.some((row) => row.student_id === score.student);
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
    markPupils(id, String(activity_date), rows);
    return ok(c);
  });

/**
 * A part of the academic service: tutors mark pupils one by one, by their number (NIS) or their card. Activities are
 * marked at the same address, so requests about these go on to the next service.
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
  const before = db.attendance.find((one) => isAt(lesson, day)(one) && one.student === student_id);
  markPupils(lesson, day, [{ ...before, student_id, attendance: (status ?? "present") as AttendanceStatus }]);
  return ok(c, { name, nis: pupil.nis, info: `Presensi ${name} berhasil dicatat` });
});

/** The journal of a lesson or a meeting on one day. There is one at most. */
const journalOf = (lesson: number, date = "") => {
  const found = db.journals.find(isAt(lesson, date));
  return found && entryOf(found);
};
const entryOf = ({ id, written }: Journal) => ({ ...written, id });

function writeJournal(c: Context, lesson: number, written: Record<string, unknown>) {
  const date = String(written.date);
  if (!written.image) refuse("Gambar tidak boleh kosong.");
  if (journalOf(lesson, date)) refuse("Anda telah mengisi jurnal");
  const journal = { id: db.journals.length + 1, lesson, date, user: signedIn(c).id, written };
  db.journals.push(journal);
  return ok(c, entryOf(journal));
}

/** A part of the academic service: the tutors' timetable, and the journals that teachers and tutors write. */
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
    return writeJournal(c, id, written);
  })
  .post("/journal/xtracurricular", async (c) => {
    const written = await body(c);
    return writeJournal(c, meetingOf(c, written.program_schedule_id).id, written);
  })
  .get("/journal/list", (c) => {
    const { id } = signedIn(c);
    const mine = db.journals.filter(({ user, lesson }) => user === id && lesson < 1000).map(entryOf);
    return ok(c, { items: mine.reverse() });
  });
