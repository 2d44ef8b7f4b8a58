import { type Context, Hono } from "hono";
import { body, matches, ok, page, refuse } from "../answers";
import { placesAt } from "../applications";
import { belongsTo, type ClassChoice, eventCategories, type SchoolEvent, sentEvent } from "../data/schoolEvents";
import { cardCode } from "../data/students";
import { educatorOf, hostOf } from "../rights";
import { db, newId } from "../state";

/** Replies with the activities that are held daily or, if `daily` is false, with those of one day or of all days. */
const listed = (c: Context, daily: boolean, isMeant: (event: SchoolEvent, user: number) => boolean) => {
  const { id } = educatorOf(c);
  const { date, type, category_id } = c.req.query();
  const category = eventCategories.find(({ id }) => id === Number(category_id))?.name.toLowerCase();
  const events = db.events
    .filter((event) => !event.date === daily && (daily || !date || event.date === date) && isMeant(event, id))
    .map((event) => sentEvent(event, date))
    .filter((event) => (!type || event.type === type) && (!category || event.category === category));
  return ok(c, { events });
};

const isOwn = (event: SchoolEvent, user: number) => event.user === user;
const isShared = (event: SchoolEvent) => !event.user;

/** A part of the academic service: activities besides lessons, both the user's own and the schools'. */
export const schoolEvents = new Hono()
  .get("/event/list", (c) => listed(c, false, isOwn))
  .get("/event/list/daily", (c) => listed(c, true, isOwn))
  .get("/event/list/shared", (c) => listed(c, false, isShared))
  .get("/event/list/daily/shared", (c) => listed(c, true, isShared))
  .get("/academic/teacher/school/list", (c) => {
    const { id: user } = educatorOf(c);
    const rows = ["teacher", "teacher_madrasa"].flatMap((role) => placesAt(user, role, "schools"));
    return ok(
      c,
      page(
        rows.map(({ id, name }) => ({ id: id + 400, school_id: id, school_name: name })),
        c.req.query(),
      ),
    );
  })
  .post("/event/create", async (c) => {
    const { id: user } = educatorOf(c);
    const { subject, building, date, start, end, school_id, dormitory_id } = await body(c);
    if (!subject || !building || !date || !school_id) refuse("Data kegiatan belum lengkap.");
    const timeOf = (moment: unknown) => String(moment).split(" ")[1] ?? "";
    const event: SchoolEvent = {
      id: newId(db.events),
      subject: String(subject),
      building: String(building),
      date: String(date),
      start: timeOf(start),
      end: timeOf(end),
      school: Number(school_id),
      user,
      dormitories: dormitory_id ? [Number(dormitory_id)] : [],
      schools: [],
    };
    db.events.push(event);
    admit(event, pupilsOf(event));
    return ok(c, sentEvent(event));
  })
  .delete("/event/delete", (c) => {
    const event = hostOf(c, c.req.query("id"));
    if (!event.user) refuse("Kegiatan ini milik sekolah.", 403);
    db.events = db.events.filter((one) => one !== event);
    db.participants = db.participants.filter((one) => one.event !== event.id);
    return ok(c);
  });

const pupilsOf = (groups: Pick<SchoolEvent, "dormitories" | "schools">) =>
  db.students.filter((pupil) => belongsTo(groups, pupil)).map(({ id }) => id);

const participantOf = (event: number, student: number) =>
  db.participants.find((one) => one.event === event && one.student === student);

/** Adds pupils to an activity's attendance list. Returns how many of them weren't on it yet. */
function admit({ id: event }: SchoolEvent, students: number[]): number {
  const newcomers = students.filter((student) => !participantOf(event, student));
  for (const student of newcomers) db.participants.push({ id: newId(db.participants), event, student, marks: {} });
  return newcomers.length;
}

/** Marks a pupil at an activity on one day, and adds the pupil to its attendance list if necessary. */
export function markAt(event: SchoolEvent, nis: unknown, date: string, status = "present") {
  const pupil = db.students.find((one) => one.nis === String(nis)) ?? refuse("Siswa tidak ditemukan.", 404);
  admit(event, [pupil.id]);
  const row = participantOf(event.id, pupil.id);
  if (row) row.marks[date] = status;
  return { id: row?.id, name: pupil.name, nis: pupil.nis, info: `Presensi ${pupil.name} berhasil dicatat` };
}

export const rowsAt = (event: number, date: string, search?: string) =>
  db.participants
    .filter((one) => one.event === event)
    .flatMap(({ id, student, marks }) => {
      const pupil = db.students.find((one) => one.id === student);
      if (!pupil || !(matches(pupil.name, search) || matches(pupil.nis, search))) return [];
      const { class: name, class_level_name: level, ...rest } = pupil;
      const class_name = `Kelas ${level} - ${name}`;
      return [{ ...rest, id, event_id: event, student_id: student, class_name, status: marks[date] ?? null }];
    });

export function removeParticipant(c: Context, event: number) {
  const isMeant = (one: { id: number; event: number }) => one.id === Number(c.req.query("id")) && one.event === event;
  const row = db.participants.find(isMeant) ?? refuse("Peserta tidak ada.", 404);
  db.participants = db.participants.filter((one) => one !== row);
  return ok(c);
}

interface Change<Entry> {
  added: Entry[];
  deleted: Entry[];
}

const filters = ["school_id", "class_id", "dormitory_id"] as const;

/** A part of the academic service: who takes part in activities, and who was there. */
export const participation = new Hono()
  .get("/attendance/event/student/list", (c) => {
    const { event_id, date = "", search, ...query } = c.req.query();
    const { id, dormitories, schools } = hostOf(c, event_id);
    const rows = rowsAt(id, date, search).filter((row) =>
      filters.every((field) => !query[field] || String(row[field]) === query[field]),
    );
    return ok(c, { ...page(rows, query), from: { dormitories, schools } });
  })
  .post("/attendance/event/student/save", async (c) => {
    const sent = await body(c);
    const event = hostOf(c, sent.event_id);
    const dormitories = sent.dormitories as Change<number>;
    const schools = sent.schools as Change<ClassChoice>;
    const leaving = pupilsOf({ dormitories: dormitories.deleted, schools: schools.deleted });
    const goneSchools = schools.deleted.map(({ id }) => id);
    event.dormitories = event.dormitories.filter((id) => !dormitories.deleted.includes(id)).concat(dormitories.added);
    event.schools = event.schools.filter(({ id }) => !goneSchools.includes(id)).concat(schools.added);
    const staying = new Set(pupilsOf(event));
    const before = db.participants.length;
    db.participants = db.participants.filter(
      (one) => one.event !== event.id || !leaving.includes(one.student) || staying.has(one.student),
    );
    const total_student_deleted = before - db.participants.length;
    return ok(c, { total_student: admit(event, [...staying]), total_student_deleted });
  })
  .get("/attendance/:event/list", (c) => {
    const { date = "", search, ...query } = c.req.query();
    return ok(c, page(rowsAt(hostOf(c, c.req.param("event")).id, date, search), query));
  })
  .delete("/attendance/:event/delete", (c) => removeParticipant(c, hostOf(c, c.req.param("event")).id))
  .post("/attendance/students/nis", async (c) => {
    const { event_id, nis, date, status } = await body(c);
    return ok(c, markAt(hostOf(c, event_id), nis, String(date), String(status)));
  })
  .post("/attendance/students/card", async (c) => {
    const { event_id, qrcode, date } = await body(c);
    const pupil = db.students.find(({ id }) => cardCode(id) === qrcode) ?? refuse("Kartu tidak dikenal.", 404);
    return ok(c, markAt(hostOf(c, event_id), pupil.nis, String(date)));
  });
