import { type Context, Hono } from "hono";
import { body, ok, page, refuse } from "../answers";
import { placesAt, recordId } from "../applications";
import { now } from "../clock";
import { signedIn } from "../session";
import { db } from "../state";

type Book = "visits" | "patrols";

/**
 * The entry that a request sends, only for security officers. A new entry has to be about a place where the officer
 * works.
 */
async function entryOfGuard(c: Context) {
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
      await entryOfGuard(c);
      return ok(c, page<object>(db[name], c.req.query()));
    })
    .post("/", async (c) => {
      const created_on = now();
      const made = { ...(await entryOfGuard(c)), id: ++db.gateNumber, created_on };
      db[name].unshift(made as never);
      return ok(c, made);
    })
    .patch("/", async (c) => {
      const changes = await entryOfGuard(c);
      return ok(c, Object.assign(entry(changes.id), changes));
    })
    .delete("/", async (c) => {
      await entryOfGuard(c);
      const gone = entry(c.req.query("id"));
      db[name].splice(db[name].indexOf(gone as never), 1);
      return ok(c);
    });
};

/** A part of the reports service: the security officers' books about visitors and about their own rounds. */
export const gatehouse = new Hono()
  .route("/office/guestbook", bookOf("visits"))
  .route("/office/security/report", bookOf("patrols"));
