import { Hono } from "hono";
import { body, ok, refuse } from "../answers";
import { applicationsOf, apply } from "../applications";
import { placesOf } from "../data/staff";
import { signedIn } from "../session";
import { db } from "../state";

const duties = ["catering", "laundry", "driver"];

/**
 * A part of the dormitories' service: users apply for a duty at dormitories. One decision counts for all dormitories of
 * an application.
 */
export const dormitory = new Hono()
  .get("/verification/staff/detail", (c) => {
    const { id } = signedIn(c);
    if (Number(c.req.query("user_id")) !== id) refuse("Anda tidak berhak melihat data ini.", 403);
    const records = duties.flatMap((role) => {
      const applications = applicationsOf(id, role);
      const places = placesOf(role, "dormitories").filter((place) =>
        applications.some((one) => one.place === place.id),
      );
      return applications.slice(0, 1).map((one) => ({ ...one, dormitory: places, school: [] }));
    });
    return ok(c, records);
  })
  .post("/verification/staff", async (c) => {
    const { role, dormitory } = await body(c);
    const account = signedIn(c);
    if (!duties.includes(String(role))) refuse("Peran tidak dikenal.");
    const ids = (dormitory as { id: number }[] | undefined)?.map(({ id }) => id) ?? [];
    if (!ids.length) refuse("Pilih minimal satu asrama.");
    // A user who applies again after a rejection may choose other dormitories.
    const rejected = applicationsOf(account.id, String(role)).filter(({ decision }) => decision === "rejected");
    db.applications = db.applications.filter((one) => !rejected.includes(one));
    apply(account, String(role), { dormitories: ids });
    return ok(c);
  });
