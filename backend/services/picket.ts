import { type Context, Hono } from "hono";
import { dayOf } from "../../src/helpers/dates";
import { body, ok, page, refuse } from "../answers";
import { placesAt, recordId } from "../applications";
import { now } from "../clock";
import { dutiesAt, type PicketCheck } from "../data/duties";
import { meetings, taughtBy, timetable, tutors } from "../data/lessons";
import { eventCategories } from "../data/schoolEvents";
import { classes, schools } from "../data/students";
import { officerOf } from "../rights";
import { signedIn } from "../session";
import { db } from "../state";

type Place = ReturnType<typeof timetable>[number] | ReturnType<typeof meetings>[number];

/** A picket officer's check of a lesson or a meeting, as the service sends it. */
const sentCheck = ({ id, created_on, written }: PicketCheck) => ({ ...written, id, created_on });

export const checkOf = (lesson: number, date = dayOf()) => {
  const check = db.checks.find((one) => one.lesson === lesson && one.date === date);
  return check && sentCheck(check);
};

const checksOf = (lesson: number, date?: string) => [checkOf(lesson, date) ?? []].flat();

const nameOf = (user: number) => db.accounts.find(({ id }) => id === user)?.name;

/** A school's lessons or meetings on one day of the week, only for its picket officers. */
function dayOfSchool<Entry extends Place>(c: Context, duty: "sekolah" | "program", all: Entry[]) {
  const { day = "", school_id } = c.req.query();
  officerOf(c, Number(school_id), duty);
  return all.filter((one) => one.school_id === Number(school_id) && one.day.toLowerCase() === day.toLowerCase());
}

/** Stores a picket officer's check. There can be one for each lesson and day. */
function keep(c: Context, lesson: number, date: string, written: object) {
  if (checkOf(lesson, date)) refuse("Jadwal ini sudah dicek.");
  const created_on = now();
  const check = { id: db.checks.length + 1, lesson, date, user: signedIn(c).id, created_on, written };
  db.checks.unshift(check);
  return ok(c, sentCheck(check));
}

const history = (c: Context, user: number, isMeant: (lesson: number) => boolean) => {
  const mine = db.checks.filter((one) => one.user === user && isMeant(one.lesson)).map(sentCheck);
  return ok(c, page(mine, { size: "5", ...c.req.query() }));
};

/** In the timetable, meetings of programmes have ids from 1000 on, and lessons lower ones. */
const isMeeting = (lesson: number) => lesson >= 1000;

/** A part of the academic service: picket officers check whether lessons and meetings are really held. */
export const picket = new Hono()
  .get("/picket/profile", (c) => {
    const places = placesAt(signedIn(c).id, "picket", "schools");
    if (!places.length) refuse("Data tidak ditemukan.", 404);
    const rows = schools.filter((school) => places.some(({ id }) => id === school.id));
    return ok(
      c,
      rows.map(({ id, name, level }) => ({
        school_id: id,
        school_name: name,
        school_level: level,
        role: dutiesAt(id),
      })),
    );
  })
  .get("/picket/course/schedules", (c) => {
    const { date, class_id } = c.req.query();
    const lessons = dayOfSchool(c, "sekolah", timetable()).filter(
      (one) => !class_id || one.class_id === Number(class_id),
    );
    return ok(
      c,
      lessons.map((lesson) => ({
        ...lesson,
        instructor_name: nameOf(lesson.instructor_id),
        course_daily_reports: checksOf(lesson.id, date),
      })),
    );
  })
  .post("/picket/course/report", async (c) => {
    const written = await body(c);
    const lesson =
      timetable().find(({ id }) => id === written.course_schedule_id) ?? refuse("Jadwal tidak ditemukan.", 404);
    officerOf(c, lesson.school_id, "sekolah");
    return keep(c, lesson.id, String(written.activity_date), written);
  })
  .get("/picket/histories", (c) => {
    const { id } = signedIn(c);
    if (Number(c.req.query("picket_user_id")) !== id) refuse("Anda tidak berhak melihat data ini.", 403);
    return history(c, id, (lesson) => !isMeeting(lesson));
  })
  .get("/picket/program/schedules", (c) => {
    const date = c.req.query("activity_date");
    const rows = dayOfSchool(c, "program", meetings());
    return ok(
      c,
      rows.map((meeting) => ({
        ...meeting,
        program_name: meeting.program.name,
        program_activities: checksOf(meeting.id, date),
      })),
    );
  })
  .post("/picket/program/activity", async (c) => {
    const written = await body(c);
    const meeting =
      meetings().find(({ id }) => id === written.program_schedule_id) ?? refuse("Jadwal tidak ditemukan.", 404);
    officerOf(c, meeting.school_id, "program");
    if (!written.tutor_id) refuse("Pilih tutor terlebih dahulu.");
    return keep(c, meeting.id, String(written.activity_date), written);
  })
  .get("/picket/program/histories", (c) => history(c, signedIn(c).id, isMeeting))
  .get("/academic/tutor/program/list", (c) => {
    const { program_id, school_id, ...query } = c.req.query();
    officerOf(c, Number(school_id), "program");
    const rows = tutors
      .filter(({ program }) => program === Number(program_id))
      .map(({ user }) => ({ tutor_id: recordId(user, "tutor"), name: nameOf(user) }));
    return ok(c, page(rows, query));
  })
  // Without a school this request asks where the user teaches, which the service `teaching` answers.
  .get("/academic/teacher/list/v2", (c, next) => {
    const { school_id, ...query } = c.req.query();
    if (!school_id) return next();
    const school = Number(school_id);
    officerOf(c, school, "sekolah");
    const rooms = classes.filter((room) => room.school_id === school).map(({ id }) => id);
    const rows = db.accounts
      .filter(
        ({ id }) =>
          taughtBy(id).some(({ room }) => rooms.includes(room)) ||
          db.applications.some(
            (one) => one.user === id && one.role === "teacher" && one.place === school && one.decision === "approved",
          ),
      )
      .map(({ id, name }) => ({ id, user_name: name }));
    return ok(c, page(rows, query));
  });

/** A part of the attendance service: the categories of activities. */
export const categories = new Hono().get("/event/category", (c) => ok(c, signedIn(c) && eventCategories));
