import { type Context, Hono } from "hono";
import type { DonorEntry } from "../../src/features/ziswaf/requests";
import { body, ok, page, refuse } from "../answers";
import { amilAccount, amils, type Campaign, campaignAccount, campaigns, zakatTypes } from "../data/campaigns";
import type { Entry } from "../data/ledger";
import { pay } from "../pay";
import { signedIn } from "../session";
import { db } from "../state";

const sum = (entries: Entry[]) => entries.reduce((total, { amount }) => total + amount, 0);

/** A campaign with what was given to it so far, and what of that was handed out. */
function shown({ topic: _, ...campaign }: Campaign) {
  const account = campaignAccount(campaign.id);
  return {
    ...campaign,
    balance: sum(db.ledger.filter(({ to }) => to === account)),
    payout_amount: sum(db.ledger.filter(({ from }) => from === account)),
  };
}

const find = (id: unknown): Campaign =>
  campaigns.find((campaign) => campaign.id === Number(id)) ?? refuse("Donasi tidak ditemukan.", 404);

/** What anybody may read: the name that was given with the money, never whose savings it came from. */
function donorsOf(account: string): DonorEntry[] {
  return db.ledger
    .filter(({ from, to }) => from === account || to === account)
    .map(({ from, amount, created_on, donor = "" }) => {
      const paidOut = from === account;
      const [credit, debit] = paidOut ? [0, amount] : [amount, 0];
      return { donor_name: donor, created_on, pay_out: paidOut ? 1 : 0, credit, debit };
    })
    .reverse();
}

/** The user's own payments to accounts that `name` knows, the latest first. */
function historyOf<Named>(c: Context, name: (entry: Entry) => Named | undefined) {
  const { eva } = signedIn(c);
  return db.ledger
    .filter(({ from }) => from === eva)
    .flatMap((entry) => {
      const named = name(entry);
      const { trx_code, created_on, amount: credit } = entry;
      return named ? [{ ...named, trx_code, created_on, credit }] : [];
    })
    .reverse();
}

export const ziswaf = new Hono()
  .get("/donation/list", (c) => {
    const { topic, ...query } = c.req.query();
    const asked = campaigns.filter((one) => (topic ? one.topic === topic : one.topic !== "orang_tua_asuh"));
    return ok(c, page(asked.map(shown), query));
  })
  .get("/donation", (c) => ok(c, shown(find(c.req.query("donation_id")))))
  .get("/donation/donors", (c) => ok(c, donorsOf(campaignAccount(find(c.req.query("donation_id")).id))))
  .get("/donation/histories", (c) =>
    ok(
      c,
      historyOf(c, ({ to }) => {
        const campaign = campaigns.find(({ id }) => campaignAccount(id) === to);
        return campaign && { donation_name: campaign.name };
      }),
    ),
  )
  .post("/donation/payment", async (c) => {
    const account = signedIn(c);
    const { donation_id, amount, anonymous, name, pin } = await body(c);
    const { id, slot_value, name: remarks } = find(donation_id);
    if (slot_value && Number(amount) % Number(slot_value)) refuse("Nominal harus kelipatan harga slot.");
    const donor = anonymous ? "" : String(name || account.name);
    pay(account, pin, { to: campaignAccount(id), amount: Number(amount), remarks: `Donasi ${remarks}`, donor });
    return ok(c);
  })

  .get("/laziswaf/list", (c) => ok(c, page(amils, c.req.query())))
  .get("/zakat/type", (c) => ok(c, zakatTypes))
  .get("/zakat/histories", (c) =>
    ok(
      c,
      historyOf(c, ({ zakat }) => zakat && { zakat_type: zakat }),
    ),
  )
  .post("/zakat/payment", async (c) => {
    const account = signedIn(c);
    const { oid, zakat_type, amount, pin } = await body(c);
    const amil = amils.find(({ id }) => id === Number(oid)) ?? refuse("Amil zakat tidak ditemukan.");
    const { type } = zakatTypes.find(({ type }) => type === zakat_type) ?? refuse("Jenis zakat tidak dikenal.");
    pay(account, pin, { to: amilAccount(amil.id), amount: Number(amount), remarks: `Zakat ${type}`, zakat: type });
    return ok(c);
  });
