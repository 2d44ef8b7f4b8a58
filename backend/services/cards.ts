import { Hono } from "hono";
import { ADMIN_FEE } from "../../src/features/wallet/fees";
import { body, ok, refuse } from "../answers";
import { cardAccount } from "../data/ledger";
import { pay, receipt } from "../pay";
import { signedIn } from "../session";
import { db } from "../state";

/** Some pupils have no card yet. */
const hasCard = (student: number) => student % 11 !== 0;

/** A part of the guardians' service: pupils' cards, and transfers to them. */
export const cards = new Hono()
  .get("/students/search/all_partner", (c) => {
    signedIn(c);
    const { nis, app = "" } = c.req.query();
    // The other institutions of this town have no pupils.
    const here = !app || app.includes("baitulvanora");
    const found = here ? db.students.filter((student) => student.nis === nis) : [];
    return ok(
      c,
      found.map(({ id, name }) => ({
        id,
        name,
        nis,
        ...(hasCard(id) && { account_institution: "101", account_no: cardAccount(id) }),
      })),
    );
  })
  .post("/students/debit/other", async (c) => {
    const account = signedIn(c);
    const { account_no, amount, pin } = await body(c);
    const student =
      db.students.find(({ id }) => hasCard(id) && cardAccount(id) === account_no) ??
      refuse("Kartu tujuan tidak ditemukan.");
    const isOwn = db.links.some((link) => link.guardian === account.id && link.student === student.id);
    const fee = isOwn ? 0 : ADMIN_FEE;
    const movement = { to: String(account_no), amount: Number(amount) - fee, fee };
    return ok(c, receipt(pay(account, pin, { ...movement, remarks: `Uang Bekal ${student.name}` })));
  });
