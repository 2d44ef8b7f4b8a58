/*
 * Staff who work at dormitories record meals, drives and laundry here and read back what they have
 * written. A write passes newRecord, which reads the body and applies the rule on remarks, then a
 * check of the duty, and ends in db.meals, db.runs or db.washings. The lists of these records come
 * from ownRecords, which checks the duty as well, and are cut into pages. Requests about single
 * clothes start from garments, so that they reach only pupils of the dormitories where the user
 * does the laundry.
 */
import { type Context, Hono } from "hono";
import { dayOf } from "../../src/helpers/dates";
import { body, ok, page, refuse } from "../answers";
import { placesAt } from "../applications";
import { now } from "../clock";
import { garmentsOf, laundryRooms } from "../data/dormitoryWork";
import { signedIn } from "../session";
import { db } from "../state";

type Duty = "catering" | "driver" | "laundry";

/** Only for staff with this duty and, if a dormitory is named, only for those who have the duty there. */
function onDuty(c: Context, duty: Duty, dormitory?: unknown) {
  const account = signedIn(c);
  const places = placesAt(account.id, duty, "dormitories");
  // Without a dormitory, one place with this duty is enough. With one, Number lets an id that
  // arrives as text match, so "3" finds the place with id 3.
  const served = dormitory === undefined ? places.length > 0 : places.some(({ id }) => id === Number(dormitory));
  return served ? account : refuse("Anda tidak bertugas di asrama ini.", 403);
}

/** The records that the user has written, between the days that the request names. */
function ownRecords<Row extends { staff: number; date: string }>(c: Context, duty: Duty, rows: Row[]) {
  const { id } = onDuty(c, duty);
  // The dates are compared as text. A single date sets both ends, so only that day remains.
  // Without a date, a missing start becomes "", which sorts before every text, and a missing end
  // becomes "9999", which sorts after the years before it.
  const { staff_id, date, from = date ?? "", to = date ?? "9999" } = c.req.query();
  if (Number(staff_id) !== id) refuse("Anda tidak berhak melihat data ini.", 403);
  return rows.filter((row) => row.staff === id && row.date >= from && row.date <= to);
}

/**
 * Reads a new record from the request: `log` has the fields that all kinds have in common. A failure (`status` 0) needs
 * a remark.
 */
async function newRecord(c: Context) {
  const sent = await body(c);
  // A status of "0", 0 or none at all counts as a failure here, because Number turns each of them
  // into a falsy value.
  if (!Number(sent.status) && !sent.status_remarks) refuse("Catatan wajib diisi.");
  const created_on = now();
  const { status_type, status_remarks, photo } = sent as Record<string, string>;
  const log = {
    id: crypto.randomUUID(),
    status: Number(sent.status),
    status_type,
    status_remarks,
    photos: photo,
    created_on,
  };
  return { sent, log: log as typeof log & { status_type: string } };
}

/** The clothes of all pupils in the dormitories where the user does the laundry. */
const garments = (c: Context) => {
  // The duty check comes first and also supplies the user's id, so callers of garments need no
  // check of their own.
  const dormitories = placesAt(onDuty(c, "laundry").id, "laundry", "dormitories").map(({ id }) => id);
  return db.students.filter(({ dormitory_id }) => dormitories.includes(dormitory_id ?? 0)).flatMap(garmentsOf);
};

/** A part of the dormitories' service: meals, drives and the laundry. */
export const duty = new Hono()
  .get("/catering", (c) => ok(c, page(ownRecords(c, "catering", db.meals), c.req.query())))
  .post("/catering", async (c) => {
    // One meal exists per day and dormitory. The first record creates it, and later ones only add
    // to its status_logs and replace its status_type.
    const { sent, log } = await newRecord(c);
    const { id: staff } = onDuty(c, "catering", sent.dormitory_id);
    if (!log.photos) refuse("Foto wajib diisi.");
    const date = String(sent.today);
    const found = db.meals.find((meal) => meal.date === date && meal.dormitory_id === sent.dormitory_id);
    const { dormitory_id, dormitory_name } = sent as { dormitory_id: number; dormitory_name: string };
    // The order matters: the fields after the spread replace the random id of the log with a
    // running number. With 4 meals stored, the next one gets id 5. The log keeps its own id in
    // status_logs.
    const meal = found ?? {
      ...log,
      id: db.meals.length + 1,
      staff,
      date,
      dormitory_id,
      dormitory_name,
      status_logs: [],
    };
    // Only a new meal is pushed. One that was found is already in the list and is changed in place
    // below.
    if (!found) db.meals.push(meal);
    meal.status_type = log.status_type;
    meal.status_logs.push(log);
    return ok(c);
  })
  .get("/shuttle", (c) => ok(c, page(ownRecords(c, "driver", db.runs), c.req.query())))
  .post("/shuttle", async (c) => {
    const { sent, log } = await newRecord(c);
    const { id: staff, name: staff_name } = onDuty(c, "driver", sent.dormitory_id);
    const students = sent.students as { id: number; status: string }[];
    if (!log.photos || !sent.lat || !students?.length) refuse("Data penjemputan belum lengkap.");
    // Unlike meals, each drive is a record of its own. It goes to the front, so the newest comes
    // first, and its day is the server's, not one from the request.
    db.runs.unshift({ staff, staff_name, date: dayOf(), students, ...log });
    return ok(c);
  })
  .get("/laundry/room", (c) => {
    onDuty(c, "laundry");
    return ok(c, { items: laundryRooms });
  })
  .get("/laundry/cloth/student", (c) => {
    const student = Number(c.req.query("student_id"));
    const found = garments(c).filter(({ student_id }) => student_id === student);
    return ok(c, page(found, c.req.query()));
  })
  .post("/laundry/cloth/student/check", async (c) => {
    const { code } = await body(c);
    return ok(c, garments(c).find((garment) => garment.code === code) ?? refuse("Pakaian tidak ditemukan.", 404));
  })
  .get("/laundry", (c) => {
    const student = Number(c.req.query("student_id"));
    // A missing student_id becomes NaN, which is falsy, so the list then covers the washings of
    // every pupil.
    const found = ownRecords(c, "laundry", db.washings).filter((washing) => !student || washing.student === student);
    return ok(c, page(found, c.req.query()));
  })
  .post("/laundry", async (c) => {
    const { sent, log } = await newRecord(c);
    // Looking the piece up in garments also checks the duty, and a cloth from another dormitory is
    // reported as not found.
    const cloth = garments(c).find(({ id }) => id === sent.cloth_id) ?? refuse("Pakaian tidak ditemukan.", 404);
    if (log.status_type === "washed" && !log.photos) refuse("Foto wajib diisi.");
    // The code and the pupil are taken from the stored garment, not from the request, so a washing
    // can't name a pupil to whom the cloth doesn't belong.
    const { code: cloth_code, student_id: student, student_name } = cloth;
    const staff = signedIn(c).id;
    db.washings.unshift({
      staff,
      date: dayOf(),
      cloth_code,
      student,
      student_name,
      ...log,
    });
    return ok(c);
  });
