/*
 * Checks recipients and moves money to another user, a merchant or a bank account. The validation
 * routes tell the client whom a number belongs to; the POST routes then look the recipient up
 * again from what the client sends back. `transfer` holds the steps these POST routes share:
 * sign-in, the route's own `target`, the remark, and `pay` with the PIN. A `target` either returns
 * a movement or refuses.
 */
import { type Context, Hono } from "hono";
import { ADMIN_FEE, bankFee } from "../../src/features/wallet/fees";
import { body, ok, refuse } from "../answers";
import { type Movement, OUTSIDE } from "../data/ledger";
import { merchants } from "../data/merchants";
import { pay, receipt } from "../pay";
import { signedIn } from "../session";
import { db } from "../state";

/**
 * Shared by unknown numbers and mismatched owners, so the reply doesn't tell which of the two it
 * was.
 */
const noSuchAccount = () => refuse("Akun tujuan tidak ditemukan.");

/** How often the check of a bank account replies "PENDING" before it has a result. Banks take their time. */
const PENDING_CHECKS = 2;

/**
 * An account whose check isn't "approved" counts as not found, both in the validation and in the
 * transfer.
 */
const holderOf = (number: unknown) =>
  db.accounts.find(({ eva, account_kyc }) => eva === number && account_kyc === "approved");

/**
 * The last digit modulo four picks the name: 123457 ends in 7, and 7 % 4 is 3, so it gets the last
 * one. Numbers with fewer than six digits have no holder.
 */
const names = ["Yusuf Kurniawan", "Hana Firdaus", "Zaki Anwar", "Nabila Hakim"];
/** The owner of a bank account. Numbers that begin with 0 belong to nobody. */
const bankHolder = (number: string) =>
  /^[1-9]\d{5,}$/.test(number) ? names[Number(number.at(-1)) % names.length] : undefined;

interface Sent {
  trx?: { remarks?: string };
  recipient?: Record<string, unknown>;
  pin?: unknown;
  amount?: unknown;
}

/** Works out who gets how much money, and refuses a request with a wrong recipient. */
type Target = (sent: { recipient: Record<string, unknown>; amount: number }) => Omit<Movement, "from" | "remarks"> & {
  name: string;
};

const transfer = (target: Target) => async (c: Context) => {
  const account = signedIn(c);
  // The empty default lets the targets destructure `recipient` when a request leaves it out; their
  // lookups then refuse it.
  const { trx, recipient = {}, pin, amount } = (await body(c)) as Sent;
  // The target runs before `pay`, so a wrong recipient is refused before the PIN is looked at or
  // money moves.
  const { name, ...movement } = target({ recipient, amount: Number(amount) });
  // The user's own remark follows in brackets, and without one the brackets are left out too.
  const remarks = `Transfer ke ${name}${trx?.remarks ? ` (${trx.remarks})` : ""}`;
  return ok(c, receipt(pay(account, pin, { ...movement, remarks })));
};

/** A part of the savings service: the check of a recipient's number, and transfers. */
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
    // The count belongs to bank and number, not to the user. With `PENDING_CHECKS` at 2, earlier
    // counts 0 and 1 reply "PENDING", and the third request, which reads 2, gets the result.
    const earlierChecks = db.bankChecks.get(key) ?? 0;
    db.bankChecks.set(key, earlierChecks + 1);
    const account = { id: key, bank_account_number: account_number };
    if (earlierChecks < PENDING_CHECKS) return ok(c, { ...account, status: "PENDING" });
    const bank_account_holder_name = bankHolder(account_number);
    return ok(
      c,
      bank_account_holder_name
        ? { ...account, status: "SUCCESS", bank_account_holder_name }
        : { ...account, status: "FAILED", failure_reason: "INVALID_DESTINATION" },
    );
  })
  .post(
    "/users/eva/transfer/inhouse",
    transfer(({ recipient: { user_id, account_no }, amount }) => {
      const { id, name, eva = "" } = holderOf(account_no) ?? noSuchAccount();
      // The number finds the account, and the sent `user_id` has to agree with it.
      return id === user_id ? { name, to: eva, amount } : noSuchAccount();
    }),
  )
  .post(
    "/users/eva/transfer/mpos",
    transfer(({ recipient: { merchant_id, merchant_account }, amount }) => {
      // The client sends institution and number joined into one string, so "12" and "345" have to
      // arrive as "12345".
      const isMeant = (one: (typeof merchants)[number]) =>
        one.account_merchant === merchant_id && one.account_institution + one.account_no === merchant_account;
      const { name, account_no } = merchants.find(isMeant) ?? noSuchAccount();
      // The fee comes out of the sent amount: what the merchant gets and the fee add up to it
      // again. A bank transfer below keeps the amount whole and names its fee beside it.
      return { name, to: account_no, amount: amount - ADMIN_FEE, fee: ADMIN_FEE };
    }),
  )
  .post(
    "/users/eva/transfer/interbank",
    transfer(({ recipient: { account_no, account_holder }, amount }) => {
      const name = bankHolder(String(account_no)) ?? noSuchAccount();
      // The holder is worked out anew from the number and must match the sent name. The money goes
      // to the common `OUTSIDE` account, as the bank account isn't in the ledger's own data.
      return name === account_holder ? { name, to: OUTSIDE, amount, fee: bankFee(amount) } : noSuchAccount();
    }),
  );
