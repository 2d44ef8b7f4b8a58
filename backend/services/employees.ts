/*
 * Users ask to be registered as employees and read which work they have. An application is checked
 * for its required fields and handed to apply, while the other requests read applications, jobs or
 * works for the signed-in user.
 */
import { Hono } from "hono";
import { body, ok, refuse } from "../answers";
import { applicationsOf, apply, worksOf } from "../applications";
import { jobs } from "../data/staff";
import { signedIn } from "../session";

const needed = ["firstname", "lastname", "role", "nip", "status"];

/** The employees' service: who works as what, and applications for that. */
export const employees = new Hono()
  .get("/verification/user", (c) => ok(c, { employee: applicationsOf(signedIn(c).id, "employee")[0] }))
  .get("/role/list", (c) => ok(c, jobs))
  .post("/apply", async (c) => {
    const sent = await body(c);
    if (needed.some((field) => !sent[field])) refuse("Data belum lengkap.");
    // The chosen role is passed on as the work of an application of the kind "employee", the kind
    // that the first request above looks for.
    apply(signedIn(c), "employee", undefined, { work: String(sent.role) });
    return ok(c);
  })
  .get("/single", (c) => {
    const { id, name } = signedIn(c);
    const roles = worksOf(id);
    if (!roles.length) refuse("Data tidak ditemukan.", 404);
    return ok(c, { id, name, roles });
  });
