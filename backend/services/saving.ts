import { type Context, Hono } from "hono";
import { formatDateTime } from "../../src/helpers/dates";
import { body, ok, page, within } from "../answers";
import type { Account } from "../data/accounts";
import { channels } from "../data/channels";
import { balanceOf, movementsOf } from "../data/ledger";
import { checkPin, signedIn } from "../session";
import { db } from "../state";

const product = (code: string, enabled: boolean, description: string) => ({
  code,
  enabled,
  icon: `/assets/pictures/logo-${code.length}.svg`,
  description,
});

const products = [
  product("eva", true, "Simpanan Wadi'ah untuk menabung, mengirim bekal, dan membayar semua kebutuhan di pesantren."),
  product("giropos", false, "Simpanan yang dapat disetor di kantor pos terdekat."),
  product("syariah", true, "Simpanan berjangka untuk biaya daftar ulang dan wisuda. Hubungi kantor untuk membukanya."),
];

/** The user's savings accounts. Before their identity is approved, users have none. */
const savings = ({ account_kyc, eva, name }: Account) =>
  account_kyc === "approved" && eva
    ? [
        {
          no_savings: eva,
          balance_savings: balanceOf(db.ledger, eva).toFixed(2),
          qr_savings: eva,
          user_fullname: name,
          validity_savings: "12/30",
        },
      ]
    : [];

const movements = (c: Context) => movementsOf(db.ledger, signedIn(c).eva ?? "");

const CODE_LASTS = 5 * 60 * 1000;

export const saving = new Hono()
  .get("/savings/products", (c) => ok(c, products))
  .get("/users/savings/all", (c) => ok(c, savings(signedIn(c))))
  .get("/users/savings/all/balance", (c) => {
    const { eva = "", name } = signedIn(c);
    return ok(c, { eva: { balance: balanceOf(db.ledger, eva), account_holder: name } });
  })
  .post("/users/savings/eva/mutation/latest", (c) => ok(c, movements(c).slice(0, 5)))
  .post("/users/savings/eva/mutation", async (c) => ok(c, page(within(movements(c), await body(c)), c.req.query())))
  .get("/users/eva/cashin/list", (c) => ok(c, channels))
  .post("/niagora/otp", async (c) => {
    checkPin(signedIn(c), (await body(c)).pin);
    const code = String(crypto.getRandomValues(new Uint32Array(1))[0]).padStart(10, "0");
    return ok(c, { code, expired_on: formatDateTime(new Date(Date.now() + CODE_LASTS), "DD-MM-YYYY HH:mm:ss") });
  });
