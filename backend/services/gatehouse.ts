import { type Context, Hono } from "hono";
import { body, ok, page, refuse } from "../answers";
import { placesAt, recordId } from "../applications";
import { now } from "../clock";
import { signedIn } from "../session";
import { db } from "../state";

type Book = "visits" | "patrols";

/** Only who guards the institution reads and writes its books; a new entry is about a place that they guard. */
async function guarded(c: Context) {
  const { id } = signedIn(c);
  if (!recordId(id, "security")) refuse("Anda tidak berhak melihat data ini.", 403);
  const entry = c.req.method === "GET" ? {} : await body(c);
  const at = (kind: "schools" | "dormitories", place: unknown) =>
    !place || placesAt(id, "security", kind).some((one) => one.id === Number(place));
  const known = at("schools", entry.school_id) && at("dormitories", entry.dormitory_id);
  if (c.req.method === "POST" && !known) refuse("Anda tidak bertugas di tempat ini.", 403);
  return entry;
}

const bookOf = (name: Book) => {
  const entry = (id: unknown) =>
    db[name].find((one) => String(one.id) === String(id)) ?? refuse("Data tidak ditemukan.", 404);
  return new Hono()
    .get("/", async (c) => {
      await guarded(c);
      return ok(c, page<object>(db[name], c.req.query()));
    })
    .post("/", async (c) => {
      const created_on = now();
      const kept = { ...(await guarded(c)), id: ++db.gateNumber, created_on };
      db[name].unshift(kept as never);
      return ok(c, kept);
    })
    .patch("/", async (c) => {
      const changes = await guarded(c);
      return ok(c, Object.assign(entry(changes.id), changes));
    })
    .delete("/", async (c) => {
      await guarded(c);
      const gone = entry(c.req.query("id"));
      db[name].splice(db[name].indexOf(gone as never), 1);
      return ok(c);
    });
};

/** A part of the reports' service: what is written at the gate. */
export const gatehouse = new Hono()
  .route("/office/guestbook", bookOf("visits"))
  .route("/office/security/report", bookOf("patrols"));
