import { Hono } from "hono";
import { body, matches, ok, refuse } from "../answers";
import { activities as schoolActivities } from "../data/activities";
import { signedIn } from "../session";
import { db } from "../state";

/** An activity as a user sees it. "activity_attendances.status" tells whether the user has checked in there. */
const seenBy = (user: number, activity: (typeof schoolActivities)[number]) => ({
  ...activity,
  "activity_attendances.status": db.checkins.has(`${user}/${activity.id}`) ? "present" : null,
});

const activityOf = (id: unknown) =>
  schoolActivities.find((one) => one.id === Number(id)) ?? refuse("Kegiatan tidak ditemukan.", 404);

/** A part of the academic service: events to which the schools invite parents. */
export const activities = new Hono()
  .get("/", (c) => {
    const { id } = signedIn(c);
    const { search, size } = c.req.query();
    const found = schoolActivities.filter(({ title }) => matches(title, search));
    const items = found.slice(0, Number(size) || 10).map((one) => seenBy(id, one));
    return ok(c, { items, total_items: found.length });
  })
  .get("/single", (c) => ok(c, seenBy(signedIn(c).id, activityOf(c.req.query("id")))))
  .get("/attendance/single", (c) => ok(c, db.checkins.get(`${signedIn(c).id}/${c.req.query("activity_id")}`)))
  .post("/attendance/checkin", async (c) => {
    const { id } = signedIn(c);
    const { activity_id, selfie } = await body(c);
    if (!selfie) refuse("Foto selfie harus diisi.");
    const record = {
      activity_id: activityOf(activity_id).id,
      selfie,
      lat: c.req.header("X-Lat"),
      long: c.req.header("X-Long"),
    };
    db.checkins.set(`${id}/${record.activity_id}`, record);
    return ok(c, record);
  });
