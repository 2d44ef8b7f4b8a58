/*
 * Staff ask for leave and list, change or withdraw their requests in db.leaves. New and changed
 * requests pass sentLeave, and openLeave guards changes and deletions, so an approved leave stays
 * as it is.
 */
import { type Context, Hono } from "hono";
import type { StaffLeave } from "../../src/features/staff/leave/records";
import { body, ok, page, refuse } from "../answers";
import { signedIn } from "../session";
import { db } from "../state";

const needed = ["role", "from", "to", "excuse", "remarks", "evidence"];
/**
 * Each name is both a query parameter and a field of a leave, so a new filter only needs an entry
 * here.
 */
const filters = ["school_id", "dormitory_id", "building_id", "excuse", "status", "role"] as const;

async function sentLeave(c: Context) {
  const { id: user_id, name: user_name } = signedIn(c);
  const sent = await body(c);
  // The days are compared as text. Equal ones are allowed, which makes a leave of one day
  // possible.
  if (needed.some((field) => !sent[field]) || String(sent.from) > String(sent.to)) refuse("Data belum lengkap.");
  // The user's id and name come last, so they replace whatever the request claims.
  return { ...(sent as unknown as StaffLeave), user_id, user_name };
}

/** The user's own leave that a request changes. Once it is approved, that isn't possible any more. */
function openLeave(c: Context): StaffLeave {
  const { id } = signedIn(c);
  // A leave of somebody else is treated as not found.
  const found = db.leaves.find((leave) => leave.id === Number(c.req.query("id")) && leave.user_id === id);
  if (found?.status === "approved") refuse("Perizinan yang sudah disetujui tidak dapat diubah.");
  return found ?? refuse("Perizinan tidak ditemukan.", 404);
}

/** A part of the attendance service: staff ask for leave. */
export const leaves = new Hono()
  .get("/employee/leaves", (c) => {
    const { id } = signedIn(c);
    const query = c.req.query();
    if (Number(query.user_id) !== id) refuse("Anda tidak berhak melihat data ini.", 403);
    const wanted = (leave: StaffLeave) =>
      filters.every((field) => !query[field] || String(leave[field]) === query[field]);
    return ok(
      c,
      page(
        db.leaves.filter((leave) => leave.user_id === id && wanted(leave)),
        query,
      ),
    );
  })
  .post("/employee/leave", async (c) => {
    // The number is drawn after sentLeave has succeeded, so a refused request uses none up.
    const leave: StaffLeave = { ...(await sentLeave(c)), id: ++db.leaveNumber, status: "waiting_approval" };
    db.leaves.unshift(leave);
    return ok(c, { id: leave.id });
  })
  .post("/employee/leave/update", async (c) => {
    const leave = openLeave(c);
    // The last object restores the id and sets the status again, whatever was sent. A changed
    // leave therefore needs a new decision.
    return ok(c, Object.assign(leave, await sentLeave(c), { id: leave.id, status: "waiting_approval" }));
  })
  .get("/employee/leave/delete", (c) => {
    const leave = openLeave(c);
    db.leaves = db.leaves.filter((one) => one !== leave);
    return ok(c);
  });
