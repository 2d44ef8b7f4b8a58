import { Hono } from "hono";
import { body, matches, ok, refuse } from "../answers";
import { activities as all } from "../data/activities";
import { signedIn } from "../session";
import { db } from "../state";

/** An activity as a user sees it; the field with the dot tells whether they took part. */
const seenBy = (user: number, activity: (typeof all)[number]) => ({
  ...activity,
  "activity_attendances.status": db.checkins.has(`${user}/${activity.id}`) ? "present" : null,
});

const asked = (id: unknown) => all.find((one) => one.id === Number(id)) ?? refuse("Kegiatan tidak ditemukan.", 404);

/** What the schools hold for parents. */
export const activities = new Hono()
  .get("/", (c) => {
    const { id } = signedIn(c);
    const { search, size } = c.req.query();
    const found = all.filter(({ title }) => matches(title, search));
    const items = found.slice(0, Number(size) || 10).map((one) => seenBy(id, one));
    return ok(c, { items, total_items: found.length });
  })
  .get("/single", (c) => ok(c, seenBy(signedIn(c).id, asked(c.req.query("id")))))
  .get("/attendance/single", (c) => ok(c, db.checkins.get(`${signedIn(c).id}/${c.req.query("activity_id")}`)))
  .post("/attendance/checkin", async (c) => {
    const { id } = signedIn(c);
    const { activity_id, selfie } = await body(c);
    if (!selfie) refuse("Foto selfie harus diisi.");
    const record = {
      activity_id: asked(activity_id).id,
      selfie,
      lat: c.req.header("X-Lat"),
      long: c.req.header("X-Long"),
    };
    db.checkins.set(`${id}/${record.activity_id}`, record);
    return ok(c, record);
  });
