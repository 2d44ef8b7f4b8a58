import { Hono } from "hono";
import { ok } from "../answers";
import { destinations as all } from "../data/destinations";

/** A part of the savings service. */
export const destinations = new Hono().get("/users/eva/transfer/list", (c) => ok(c, all));
