import { Hono } from "hono";
import { ok } from "../answers";
import { admissionChannels } from "../data/channels";

export const ppdb = new Hono().get("/payment/channels", (c) => ok(c, admissionChannels));
