import { type Context, Hono } from "hono";
import { ADMIN_FEE, bankFee } from "../../src/features/wallet/fees";
import type { Transaction } from "../../src/features/wallet/records";
import { body, ok, refuse } from "../answers";
import { cardAccount, type Entry, OUTSIDE } from "../data/ledger";
import { merchants } from "../data/merchants";
import { pay } from "../pay";
import { signedIn } from "../session";
import { db } from "../state";

/** A bank takes its time over a number that it is asked for the first time. */
const PENDING_CHECKS = 2;

const holderOf = (number: unknown) =>
  db.accounts.find(({ eva, account_kyc }) => eva === number && account_kyc === "approved");

const names = ["Yusuf Kurniawan", "Hana Firdaus", "Zaki Anwar", "Nabila Hakim"];
/** Numbers that begin with 0 belong to nobody. */
const bankHolder = (number: string) =>
  /^[1-9]\d{5,}$/.test(number) ? names[Number(number.at(-1)) % names.length] : undefined;

const receipt = ({ trx_code, amount, remarks, created_on }: Entry): Transaction => ({
  trx_code,
  trx_value: amount,
  trx_remarks: remarks,
  created_on,
});

interface Sent {
  trx?: { remarks?: string };
  recipient?: Record<string, unknown>;
  pin?: unknown;
  amount?: unknown;
}
const sent = async (c: Context) => (await body(c)) as Sent;

const remarksFor = (name: unknown, { trx }: Sent) => `Transfer ke ${name}${trx?.remarks ? ` (${trx.remarks})` : ""}`;

/** A part of the savings service: who owns a number, and the transfers to them. */
export const transfers = new Hono()
  .get("/users/eva/transfer/validation", (c) => {
    signedIn(c);
    const { id, name, eva } = holderOf(c.req.query("account_no")) ?? refuse("Akun tidak ditemukan.", 404);
    return ok(c, { status_savings: 1, user_id: id, user_fullname: name, account_no: eva });
  })
  .get("/users/eva/transfer/mpos/validation", (c) => {
    signedIn(c);
    const number = c.req.query("account_no");
    return ok(c, merchants.find(({ account_no }) => account_no === number) ?? refuse("Akun tidak ditemukan.", 404));
  })
  .get("/users/eva/transfer/interbank/validation", (c) => {
    signedIn(c);
    const { account_number = "", account_bank = "" } = c.req.query();
    const key = `${account_bank}/${account_number}`;
    const asked = db.bankChecks.get(key) ?? 0;
    db.bankChecks.set(key, asked + 1);
    const account = { id: key, bank_account_number: account_number };
    if (asked < PENDING_CHECKS) return ok(c, { ...account, status: "PENDING" });
    const bank_account_holder_name = bankHolder(account_number);
    return ok(
      c,
      bank_account_holder_name
        ? { ...account, status: "SUCCESS", bank_account_holder_name }
        : { ...account, status: "FAILED", failure_reason: "INVALID_DESTINATION" },
    );
  })
  .post("/users/eva/transfer/inhouse", async (c) => {
    const request = await sent(c);
    const { user_id, account_no } = request.recipient ?? {};
    const holder = holderOf(account_no);
    if (!holder || holder.id !== user_id) refuse("Akun tujuan tidak ditemukan.");
    return ok(
      c,
      receipt(
        pay(signedIn(c), request.pin, {
          to: String(account_no),
          amount: Number(request.amount),
          remarks: remarksFor(holder.name, request),
        }),
      ),
    );
  })
  .post("/users/eva/transfer/mpos", async (c) => {
    const request = await sent(c);
    const { merchant_id, merchant_account } = request.recipient ?? {};
    const merchant =
      merchants.find(
        ({ account_merchant, account_institution, account_no }) =>
          account_merchant === merchant_id && account_institution + account_no === merchant_account,
      ) ?? refuse("Akun tujuan tidak ditemukan.");
    return ok(
      c,
      receipt(
        pay(signedIn(c), request.pin, {
          to: merchant.account_no,
          amount: Number(request.amount) - ADMIN_FEE,
          fee: ADMIN_FEE,
          remarks: remarksFor(merchant.name, request),
        }),
      ),
    );
  })
  .post("/users/eva/transfer/interbank", async (c) => {
    const request = await sent(c);
    const { account_no, account_holder } = request.recipient ?? {};
    if (bankHolder(String(account_no)) !== account_holder) refuse("Akun tujuan tidak ditemukan.");
    const amount = Number(request.amount);
    return ok(
      c,
      receipt(
        pay(signedIn(c), request.pin, {
          to: OUTSIDE,
          amount,
          fee: bankFee(amount),
          remarks: remarksFor(account_holder, request),
        }),
      ),
    );
  });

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
