import { type Context, Hono } from "hono";
import type { DonorEntry } from "../../src/features/ziswaf/requests";
import { body, ok, page, refuse } from "../answers";
import { amilAccount, amils, type Campaign, campaignAccount, campaigns, zakatTypes } from "../data/campaigns";
import type { Entry } from "../data/ledger";
import { pay } from "../pay";
import { signedIn } from "../session";
import { db } from "../state";

const sum = (entries: Entry[]) => entries.reduce((total, { amount }) => total + amount, 0);

/** A campaign as the service sends it, with the sums that were given and handed out so far. */
function sentCampaign({ topic: _, ...campaign }: Campaign) {
  const account = campaignAccount(campaign.id);
  return {
    ...campaign,
    balance: sum(db.ledger.filter(({ to }) => to === account)),
    payout_amount: sum(db.ledger.filter(({ from }) => from === account)),
  };
}

const campaignOf = (id: unknown): Campaign =>
  campaigns.find((campaign) => campaign.id === Number(id)) ?? refuse("Donasi tidak ditemukan.", 404);

/**
 * What everybody may read of an account's gifts and payouts: the name that the giver has chosen, but never the savings
 * account that the money came from.
 */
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

/** The user's own payments for which `describe` returns something, the latest first. */
function historyOf<Fields>(c: Context, describe: (entry: Entry) => Fields | undefined) {
  const { eva } = signedIn(c);
  return db.ledger
    .filter(({ from }) => from === eva)
    .flatMap((entry) => {
      const fields = describe(entry);
      const { trx_code, created_on, amount: credit } = entry;
      return fields ? [{ ...fields, trx_code, created_on, credit }] : [];
    })
    .reverse();
}

export const ziswaf = new Hono()
  .get("/donation/list", (c) => {
    const { topic, ...query } = c.req.query();
    const listed = campaigns.filter((one) => (topic ? one.topic === topic : one.topic !== "orang_tua_asuh"));
    return ok(c, page(listed.map(sentCampaign), query));
  })
  .get("/donation", (c) => ok(c, sentCampaign(campaignOf(c.req.query("donation_id")))))
  .get("/donation/donors", (c) => ok(c, donorsOf(campaignAccount(campaignOf(c.req.query("donation_id")).id))))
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
    const { id, slot_value, name: remarks } = campaignOf(donation_id);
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
