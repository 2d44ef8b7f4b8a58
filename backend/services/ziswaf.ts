import { Hono } from "hono";
import { ok, page } from "../answers";

/** Donations: the institution has no campaign of its own yet. */
export const ziswaf = new Hono().get("/donation/list", (c) => ok(c, page([], c.req.query())));
