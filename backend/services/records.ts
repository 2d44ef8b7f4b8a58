import type { Context } from "hono";
import { Hono } from "hono";
import { body, matches, ok, page, refuse } from "../answers";
import { meetings, timetable } from "../data/lessons";
import { periods } from "../data/periods";
import type { RecordKind, StoredRecord } from "../data/records";
import { courses, programs } from "../data/scores";
import { guardianOf } from "../rights";
import { signedIn } from "../session";
import { db, type Mark } from "../state";
import { commentRecitation } from "./recitation";
import { keeps, namesIn } from "./recordKeeping";

const paths: Record<string, RecordKind> = {
  "/medical": "medical",
  "/counseling": "counseling",
  "/permit": "permit",
  "/security/offense": "security",
  "/academic/student/achievement": "achievement",
  "/attendance/student": "attendance",
};

/** Guardians never learn of these while their author keeps them back. */
const discreet: RecordKind[] = ["medical", "security"];

/** Whether something lies in the half of a school year that was asked for, if any was. */
function isWithin(period: string | undefined, date: unknown): boolean {
  if (!period) return true;
  const { date_start, date_end } =
    periods().find(({ id }) => id === Number(period)) ?? refuse("Periode tidak ditemukan.");
  const day = String(date).slice(0, 10);
  return date_start <= day && day <= date_end;
}

/** Whether a day lies between two others; either may be missing. */
const isBetween = (date: unknown, start = "", end = "") => {
  const day = String(date).slice(0, 10);
  return start <= day && (!end || day <= end);
};

/** When it was; a permit may be for days to come, and is found by the day on which it was written. */
const dateOf = ({ kind, date_start, date_checkup, date, created_on }: StoredRecord) =>
  kind === "permit" ? created_on : (date_checkup ?? date_start ?? date);

/** Staff read what their role keeps, guardians what they are told of their own children. */
const recordsOf = (kind: RecordKind) => (c: Context) => {
  const query = c.req.query();
  const student = Number(query.student_id);
  const staff = keeps(signedIn(c), kind);
  if (!staff) guardianOf(c, student);
  const discreetly = (!staff && discreet.includes(kind)) || query.published === "1";
  const found = db.records
    .filter((one) => one.kind === kind && (!student || one.student_id === student))
    .filter(({ published }) => published === 1 || !discreetly)
    .filter((one) => isBetween(dateOf(one), query.date_start, query.date_end))
    .filter(({ created_on }) => isBetween(created_on, query.created_start, query.created_end))
    .filter(({ approval }) => !query.approval || approval === query.approval)
    .filter(({ date }) => isWithin(query.academic_period_id, date))
    // A photo is saved under one name and read under another.
    .map((one) => ({ ...one, ...namesIn(one), file_1: one.file_1 ?? one.image }))
    .filter(({ student_name, student_nis }) => matches(`${student_name} ${student_nis}`, query.search));
  return ok(c, page(found, query));
};

/** A part of the academic service: what staff write about pupils, and what guardians say to it. */
export const records = new Hono().post("/academic/guardian/student/reply", async (c) => {
  const { id, type, reply } = await body(c);
  if (type === "recitation" && commentRecitation(c, id, reply)) return ok(c);
  const record = db.records.find((one) => one.kind === type && one.id === Number(id));
  guardianOf(c, record?.student_id);
  if (record) record.guardian_reply = String(reply ?? "");
  return ok(c);
});
for (const [path, kind] of Object.entries(paths)) records.get(path, recordsOf(kind));

/**
 * How often a pupil was there: what was marked since the start, on top of what is made up from the numbers of the pupil
 * and of what was held.
 */
function countsOf(student: number, place: number, marks: Mark[] = []) {
  const marked = (...statuses: Mark["status"][]) =>
    marks.filter((one) => one.student === student && statuses.includes(one.status)).length;
  return {
    school_name: db.students.find(({ id }) => id === student)?.school_name,
    present: 20 + ((student + place) % 6) + marked("present", "late"),
    excused: ((student + place) % 3) + marked("excused"),
    sick: ((student + place) % 2) + marked("sick"),
    absent: (place % 2) + marked("absent"),
    not_presence: marked("not_presence"),
  };
}

const marksIn = (schedules: { id: number }[]) =>
  db.attendance.filter(({ lesson }) => schedules.some(({ id }) => id === lesson));

/** On how many days a pupil was missing, in one month or in all of a period. */
function absencesOf(student: number, period: string | undefined, month: string | undefined) {
  const { date_start } = periods().find(({ id }) => id === Number(period)) ?? refuse("Periode tidak ditemukan.");
  const first = Number(date_start.slice(5, 7));
  const months = month ? [Number(month)] : [0, 1, 2, 3, 4, 5].map((place) => first + place);
  const inMonth = (month: number) => (one: Mark) => Number(one.date.slice(5, 7)) === month;
  const lessons = marksIn(timetable());
  const counts = months.map((place) => countsOf(student, place, lessons.filter(inMonth(place))));
  const sum = (name: "sick" | "excused" | "absent") => counts.reduce((total, count) => total + count[name], 0);
  return { sick: sum("sick"), excused: sum("excused"), absent: sum("absent") };
}

/** A part of the attendance service: what guardians read of lessons and programmes. */
export const presence = new Hono()
  .get("/course/student/report", (c) => {
    const { student_id, academic_period_id, month } = c.req.query();
    guardianOf(c, Number(student_id));
    return ok(c, absencesOf(Number(student_id), academic_period_id, month));
  })
  .get("/course/attendances/guardian/report", (c) => {
    const student = Number(c.req.query("student_id"));
    guardianOf(c, student);
    return ok(
      c,
      courses.map(({ id, name }, place) => ({
        course_name: name,
        ...countsOf(student, place, marksIn(timetable().filter(({ course_id }) => course_id === id))),
      })),
    );
  })
  .get("/program/attendances/guardian/report", (c) => {
    const student = Number(c.req.query("student_id"));
    guardianOf(c, student);
    const mine = programs.filter(({ students }) => students.includes(student));
    return ok(
      c,
      mine.map(({ id, name }, place) => ({
        program_name: name,
        ...countsOf(student, place, marksIn(meetings().filter(({ program_id }) => program_id === id))),
      })),
    );
  });
