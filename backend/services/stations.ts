/** Services for the phones that stand at the schools' gates and mark pupils. Nobody is signed in on these phones. */
import { type Context, Hono } from "hono";
import { dayOf } from "../../src/helpers/dates";
import { body, matches, ok, page, refuse } from "../answers";
import { sentEvent } from "../data/schoolEvents";
import { stationOf } from "../rights";
import { db, newId, type Passage } from "../state";
import { markAt, removeParticipant, rowsAt } from "./schoolEvents";

/** An activity that the phones at the gates can mark: one of the schools' own, not a user's. */
function eventAt(c: Context, id: unknown) {
  // Called for its check alone, as the result is dropped. It has to stay ahead of the lookup.
  stationOf(c);
  // A user's own event gets the same 404 as an unknown id.
  return db.events.find((event) => event.id === Number(id) && !event.user) ?? refuse("Kegiatan tidak ditemukan.", 404);
}

export const stationEvents = new Hono()
  .get("/e-attendance/events", (c) => {
    stationOf(c);
    // An event without a date is listed on each day, a dated one on its own day alone.
    const events = db.events.filter(({ user, date }) => !user && (!date || date === dayOf()));
    return ok(c, { items: events.map((event) => sentEvent(event)) });
  })
  .get("/e-attendance/attendances", (c) => {
    const { event_id, search, ...query } = c.req.query();
    // `eventAt` runs while the arguments are worked out, so station and event are checked before
    // rows are read.
    return ok(c, page(rowsAt(eventAt(c, event_id).id, dayOf(), search), query));
  })
  .post("/e-attendance/attendances", async (c) => {
    const { event_id, nis, status } = await body(c);
    return ok(c, markAt(eventAt(c, event_id), nis, dayOf(), String(status)));
  })
  .patch("/e-attendance/attendances", async (c) => {
    const { id, status } = await body(c);
    const row = db.participants.find((one) => one.id === id) ?? refuse("Peserta tidak ada.", 404);
    // The row has to be found first because it names the event. This check then comes before the
    // mark is written.
    eventAt(c, row.event);
    // Marks are keyed by day: marking again today replaces today's status and leaves other days as
    // they were.
    row.marks[dayOf()] = String(status);
    return ok(c);
  })
  .delete("/e-attendance/attendances", (c) => {
    // Without a matching row the event is undefined, which becomes NaN in `eventAt` and ends in
    // its 404.
    const row = db.participants.find(({ id }) => id === Number(c.req.query("id")));
    return removeParticipant(c, eventAt(c, row?.event).id);
  });

const pupilAt = ({ student }: Passage) => db.students.find(({ id }) => id === student);

const passageOf = (id: unknown) =>
  db.passages.find((one) => one.id === Number(id)) ?? refuse("Peserta tidak ada.", 404);

const sent = (passage: Passage) => {
  // A passage may outlive its pupil's entry; name and number are then undefined instead of the
  // reply failing.
  const { name, nis } = pupilAt(passage) ?? {};
  return {
    id: passage.id,
    app_id: "id.orvane.app.lumora",
    student_id: passage.student,
    name,
    nis,
    status: passage.status,
  };
};

/** A part of the attendance service: the pupils who have passed a gate today. */
export const gates = new Hono()
  .get("/student/attendance/general", (c) => {
    stationOf(c);
    const { by_device_id, search, ...query } = c.req.query();
    // Without `by_device_id` the station is NaN, so the list is empty.
    const rows = db.passages.filter(({ station, date }) => station === Number(by_device_id) && date === dayOf());
    return ok(
      c,
      page(
        rows.map(sent).filter(({ name, nis }) => matches(name, search) || matches(nis, search)),
        query,
      ),
    );
  })
  .post("/student/attendance/general", async (c) => {
    stationOf(c);
    const { student_id, by_id, status } = await body(c);
    const student = db.students.find(({ id }) => id === student_id)?.id ?? refuse("Siswa tidak ditemukan.", 404);
    const [station, date] = [Number(by_id), dayOf()];
    // Station, pupil and day together identify a passage. A second scan at the same gate on the
    // same day finds the first one, keeps its id and changes its status.
    const existing = db.passages.find((one) => one.station === station && one.student === student && one.date === date);
    const passage = existing ?? { id: newId(db.passages), station, student, date, status: "" };
    passage.status = String(status);
    // New passages go to the front, so the latest arrival leads the list.
    if (!existing) db.passages.unshift(passage);
    return ok(c, sent(passage));
  })
  .patch("/student/attendance/general", async (c) => {
    stationOf(c);
    const { id, status } = await body(c);
    passageOf(id).status = String(status);
    return ok(c);
  })
  .delete("/student/attendance/general", (c) => {
    stationOf(c);
    const gone = passageOf(c.req.query("id"));
    // This puts a new array in place, so code must read `db.passages` afresh and not hold on to an
    // earlier reference.
    db.passages = db.passages.filter((one) => one !== gone);
    return ok(c);
  });
