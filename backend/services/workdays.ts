import { type Context, Hono } from "hono";
import { geofence } from "../../src/helpers/geofence";
import { body, ok, page, refuse } from "../answers";
import { placesAt, recordId, worksOf } from "../applications";
import { now } from "../clock";
import { gates, type Workday } from "../data/workdays";
import { signedIn } from "../session";
import { db } from "../state";

const teaching = ["teacher", "counsellor", "ustadz", "tutor"];
type Sent = Record<string, unknown>;

/**
 * The user, and the role in which they work. The academic service knows the role by a field such as `teacher_id`, which
 * has to hold the user's own id.
 */
function roleIn(c: Context, sent: Sent): { user: number; type?: string } {
  const { id: user } = signedIn(c);
  const named = teaching.find((role) => sent[`${role}_id`]);
  if (!c.req.path.includes("/academic/") || !named) return { user, type: sent.role ? String(sent.role) : undefined };
  if (![recordId(user, named), user].includes(Number(sent[`${named}_id`])))
    refuse("Anda tidak berhak melihat data ini.", 403);
  return { user, type: named };
}

/**
 * The user's working day of today. A rejected one doesn't count any more after the checkout, so that the user can check
 * in again.
 */
const todayOf = (user: number, type?: string) =>
  db.workdays.find(
    (day) =>
      day.user === user &&
      day.type === type &&
      day.start.startsWith(now().slice(0, 10)) &&
      !(day.end_status === "rejected" && day.end),
  );

const positionOf = (c: Context) => ({ lat: Number(c.req.header("X-Lat")), long: Number(c.req.header("X-Long")) });

function checkIn(c: Context, sent: Sent): Workday {
  const { user, type = "" } = roleIn(c, sent);
  if (!recordId(user, type) && !worksOf(user).includes(type)) refuse("Anda tidak terdaftar dalam peran ini.", 403);
  if (todayOf(user, type)) refuse("Anda sudah melakukan checkin hari ini.");
  if (!sent.selfie) refuse("Foto selfie harus diisi.");
  const home = sent.type === "wfh";
  const gate = home ? undefined : gates.find(({ id }) => id === Number(sent.place_id));
  if (home && !sent.wfh_notes) refuse("Alasan bekerja di rumah harus diisi.");
  if (!home && !gate) refuse("Lokasi checkin tidak ditemukan.");
  const { lat, long } = positionOf(c);
  if (gate && !geofence({ lat, long }, gate, 5).inside) refuse("Anda berada di luar area checkin.");
  return {
    ...{ id: Date.now(), user, type, start: now(), end_status: "starting", gate, selfie: String(sent.selfie) },
    ...{ start_lat: lat, start_long: long, wfh_notes: home ? String(sent.wfh_notes) : undefined },
  };
}

/**
 * A working day as a service sends it. The academic service sends the place itself, the employees' service a list with
 * the place.
 */
const sentAs = (c: Context, { user: _, type: __, gate, ...day }: Workday) =>
  c.req.path.includes("/academic/")
    ? { ...day, place: gate ?? null }
    : { ...day, place: gate ? [gate] : [], place_name: gate?.name };

const workdays = new Hono()
  .get("/history", (c) => {
    const { user, type } = roleIn(c, c.req.query());
    const mine = db.workdays.filter((day) => day.user === user && (!type || day.type === type));
    return ok(
      c,
      page(
        mine.map((day) => sentAs(c, day)),
        c.req.query(),
      ),
    );
  })
  .get("/single", (c) => {
    const { user, type } = roleIn(c, c.req.query());
    const today = todayOf(user, type);
    return ok(c, today && sentAs(c, today));
  })
  .post("/checkin", async (c) => {
    const day = checkIn(c, await body(c));
    db.workdays.unshift(day);
    return ok(c, sentAs(c, day));
  })
  .post("/checkout", async (c) => {
    const sent = await body(c);
    const { user, type } = roleIn(c, sent);
    const today = todayOf(user, type);
    if (!today || today.end) return refuse("Tidak ada checkin yang masih berjalan.");
    today.end = now();
    today.end_remarks = String(sent.end_remarks ?? "");
    if (today.end_status === "starting") today.end_status = "approved";
    return ok(c, sentAs(c, today));
  });

/** A part of the academic service: the working days of staff who teach, and the places where all staff check in. */
export const teachingDays = new Hono()
  .get("/academic/teacher/attendance/place", (c) => {
    signedIn(c);
    return ok(
      c,
      page(
        gates.filter(({ school_id }) => school_id === Number(c.req.query("school_id"))),
        c.req.query(),
      ),
    );
  })
  .get("/academic/:role/school/list", (c) => {
    const { id: user } = signedIn(c);
    const role = c.req.param("role");
    const as = { [`${role}_id`]: recordId(user, role) };
    const places = placesAt(user, role, "schools");
    return ok(
      c,
      page(
        places.map(({ id, name }) => ({ school_id: id, school_name: name, ...as })),
        c.req.query(),
      ),
    );
  })
  .route("/academic/teacher/attendance", workdays)
  .route("/academic/tutor/attendance", workdays)
  .route("/academic/hostel/attendance", workdays);

/** A part of the employees' service: the working days of all other staff. */
export const employeeDays = new Hono().route("/attendance", workdays);
