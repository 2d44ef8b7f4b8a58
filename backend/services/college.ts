import { type Context, Hono } from "hono";
import { dayOf } from "../../src/helpers/dates";
import { distance } from "../../src/helpers/geofence";
import { body, matches, ok, page, refuse } from "../answers";
import { now } from "../clock";
import type { Account } from "../data/accounts";
import {
  type CollegeLecture,
  campusPlace,
  collegeCourses,
  collegians,
  FIRST_LECTURE,
  lecturers,
  majors,
  subjectOf,
} from "../data/college";
import { signedIn } from "../session";
import { db, newId } from "../state";

/** Only for lecturers and students of the college. */
function memberOf(c: Context): Account {
  const account = signedIn(c);
  if (Number(account.lecturer) !== 3 && !account.college) refuse("Anda tidak terdaftar di kampus.", 403);
  return account;
}

function lecturerOf(c: Context) {
  const { id } = signedIn(c);
  return lecturers.find(({ user }) => user === id) ?? refuse("Anda bukan dosen.", 403);
}

const lectureOf = (id: unknown): CollegeLecture =>
  db.lectures.find((one) => one.id === Number(id)) ?? refuse("Kelas tidak ditemukan.", 404);

const courses = (c: Context) => {
  const { prodi, search, ...query } = c.req.query();
  memberOf(c);
  return ok(
    c,
    page(
      collegeCourses.filter(({ major, name }) => major === Number(prodi) && matches(name, search)),
      query,
    ),
  );
};

/** Marks a student at a lecture, or changes the student's mark. */
function markStudent(lecture: CollegeLecture, nis: unknown, status: unknown) {
  const { name } = collegians.find((one) => one.nis === String(nis)) ?? refuse("Mahasiswa tidak ditemukan.", 404);
  const existing = db.lectureMarks.find((one) => one.lecture === lecture.id && one.nis === String(nis));
  if (existing) existing.status = String(status);
  else
    db.lectureMarks.push({ id: newId(db.lectureMarks), lecture: lecture.id, nis: String(nis), status: String(status) });
  return { name, nis, info: `Presensi ${name} berhasil dicatat` };
}

const isLecture = (id: unknown) => Number(id) >= FIRST_LECTURE;

/** A part of the academic service: the college's lectures, and their attendance lists. */
export const college = new Hono()
  .get("/stai/event", (c) => {
    const { date, prodi_id, course_id, search, ...query } = c.req.query();
    memberOf(c);
    const meant = db.lectures.filter(
      (one) =>
        (!date || one.date === date) &&
        (!prodi_id || one.major === Number(prodi_id)) &&
        (!course_id || one.course === Number(course_id)) &&
        matches(one.subject, search),
    );
    return ok(c, page(meant, query));
  })
  .post("/stai/event", async (c) => {
    const { user } = lecturerOf(c);
    const { start, end, prodi_id, course_id, online_type, building, platform } = await body(c);
    const date = String(start).slice(0, 10);
    const course = Number(course_id) || undefined;
    const lecture: CollegeLecture = {
      ...{ user, date, course, subject: subjectOf(course, date) },
      id: newId(db.lectures, FIRST_LECTURE),
      start: String(start),
      end: String(end),
      online_type: online_type === "offline" ? "offline" : "online",
      building: String(building || platform || ""),
      major: Number(prodi_id) || undefined,
    };
    db.lectures.push(lecture);
    return ok(c, lecture);
  })
  .post("/stai/event/delete", async (c) => {
    const lecture = lectureOf((await body(c)).event_id);
    if (lecture.user !== lecturerOf(c).user) refuse("Kelas ini milik dosen lain.", 403);
    db.lectures = db.lectures.filter((one) => one !== lecture);
    return ok(c, { id: lecture.id });
  })
  .get("/major/list", (c) => ok(c, { items: majors }))
  .get("/stai/prodi", (c) => ok(c, { items: majors }))
  .get("/stai/course", courses)
  .get("/attendance/:id/list", (c, next) => {
    if (!isLecture(c.req.param("id"))) return next();
    memberOf(c);
    const { search, ...query } = c.req.query();
    const { id: event_id } = lectureOf(c.req.param("id"));
    const rows = db.lectureMarks
      .filter(({ lecture }) => lecture === event_id)
      .map(({ id, nis, status }) => ({
        id,
        nis,
        status,
        event_id,
        name: collegians.find((one) => one.nis === nis)?.name,
      }))
      .filter(({ name, nis }) => matches(name, search) || matches(nis, search));
    return ok(c, page(rows, query));
  })
  .delete("/attendance/:id/delete", (c, next) => {
    if (!isLecture(c.req.param("id"))) return next();
    lecturerOf(c);
    const row = db.lectureMarks.find(({ id }) => id === Number(c.req.query("id"))) ?? refuse("Peserta tidak ada.", 404);
    db.lectureMarks = db.lectureMarks.filter((one) => one !== row);
    return ok(c);
  })
  .post("/attendance/students/nis", async (c, next) => {
    const { event_id, nis, status } = await body(c);
    if (!isLecture(event_id)) return next();
    lecturerOf(c);
    return ok(c, markStudent(lectureOf(event_id), nis, status));
  })
  .post("/stai/attendance/students/card", async (c) => {
    const { event_id, qrcode } = await body(c);
    lecturerOf(c);
    return ok(c, markStudent(lectureOf(event_id), qrcode, "present"));
  })
  .post("/stai/lecturer/apply", async (c) => {
    const { id } = signedIn(c);
    const { name, nidn, prodi_id } = await body(c);
    if (!name || !nidn || !majors.some((major) => major.id === Number(prodi_id))) refuse("Data belum lengkap.");
    if (lecturers.some(({ user }) => user === id)) refuse("Anda sudah terdaftar sebagai dosen.");
    if (db.lecturerWishes.has(id)) refuse("Pengajuan Anda sedang ditinjau.");
    db.lecturerWishes.add(id);
    return ok(c, { user_id: id, decision: "waiting" });
  });

const today = (user: number) => db.lecturerDays.find((day) => day.user === user && day.date === dayOf());

/** How many metres the user is away from the campus, by the position that each request carries. */
function metresFromCampus(c: Context) {
  const [lat, long] = [c.req.header("X-Lat"), c.req.header("X-Long")].map(Number);
  return distance({ lat: lat ?? 0, long: long ?? 0 }, campusPlace);
}

/** A part of the academic service: the lecturers' working days. */
export const lecturerDays = new Hono()
  .get("/stai/lecturer/single", (c) => {
    const { user, major } = lecturerOf(c);
    return ok(c, { id: user, prodi_id: major });
  })
  .get("/stai/lecturer/attendance/school", (c) => ok(c, lecturerOf(c) && campusPlace))
  .get("/stai/lecturer/attendance/single", (c) => ok(c, today(lecturerOf(c).user)))
  .post("/stai/lecturer/attendance/checkin", async (c) => {
    const { user } = lecturerOf(c);
    const { selfie, course_id } = await body(c);
    if (today(user)) refuse("Anda telah melakukan checkin.");
    if (!selfie) refuse("Foto tidak boleh kosong.");
    if (metresFromCampus(c) > campusPlace.max_radius) refuse("Anda berada di luar Area Kampus.");
    const day = {
      ...{ user, date: dayOf(), start: now(), selfie: String(selfie) },
      start_lat: c.req.header("X-Lat") ?? "",
      start_long: c.req.header("X-Long") ?? "",
      course_id: Number(course_id) || undefined,
    };
    db.lecturerDays.push(day);
    return ok(c, day);
  })
  .post("/stai/lecturer/attendance/checkout", async (c) => {
    const day = today(lecturerOf(c).user) ?? refuse("Anda belum melakukan checkin.");
    const { remarks } = await body(c);
    const outside = metresFromCampus(c) > campusPlace.max_radius;
    if (outside && !remarks) refuse("Isi alasan terlebih dahulu.");
    Object.assign(day, { end: now(), end_status: outside ? "waiting_approval" : "approved" });
    return ok(c, day);
  });
