import { Hono } from "hono";
import { ok } from "../answers";
import { banners } from "../data/media";

export const loket = new Hono().get("/media/banner", (c) => ok(c, banners));
