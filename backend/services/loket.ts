import { Hono } from "hono";
import { ok, refuse } from "../answers";
import { banners } from "../data/media";
import { db } from "../state";

export const loket = new Hono()
  .get("/media/banner", (c) => ok(c, banners))
  .get("/transaction", (c) =>
    ok(c, db.purchases.get(c.req.query("trx_code") ?? "") ?? refuse("Transaksi tidak ditemukan.", 404)),
  );
