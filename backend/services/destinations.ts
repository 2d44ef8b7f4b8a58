import { Hono } from "hono";
import { ok } from "../answers";
import { destinations as transferDestinations } from "../data/destinations";

/** A part of the savings service: to whom users can transfer money. */
export const destinations = new Hono().get("/users/eva/transfer/list", (c) => ok(c, transferDestinations));
