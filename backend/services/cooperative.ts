import { Hono } from "hono";
import { ok } from "../answers";
import { signedIn } from "../session";

/** Staff are members. */
export const cooperative = new Hono().get("/member/profile", (c) => {
  const { id, name, phone, employee } = signedIn(c);
  return ok(c, employee ? [{ id, name, phone, status: "approved", nia: `3010${String(id).padStart(4, "0")}` }] : []);
});
