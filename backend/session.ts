import type { Context } from "hono";
import { refuse } from "./answers";
import { DAY } from "./clock";
import type { Account } from "./data/accounts";
import { balanceOf } from "./data/ledger";
import { db } from "./state";

/** Opens a session for an account, and returns the reply to signing in. */
export function openSession(account: Account) {
  const session = crypto.randomUUID();
  db.sessions.set(session, account.id);
  return { user: publicUser(account), session: { session, expired_on: new Date(Date.now() + 30 * DAY).toISOString() } };
}

/** An account as the service sends it, without its password and its PIN. */
export function publicUser({ password: _, pin, fcm: __, ...user }: Account) {
  return { ...user, eva_balance: balanceOf(db.ledger, user.eva ?? ""), account_pin: pin ? 1 : 0 };
}

/** The account whose session the request names. Without a valid session the request is refused. */
export function signedIn(c: Context): Account {
  const id = db.sessions.get(c.req.header("X-Device-Session") ?? "");
  const account = db.accounts.find((one) => one.id === id && String(id) === c.req.header("X-User-ID"));
  return account ?? refuse("Your Session has expired, please sign in again.", 401);
}

/** Refuses a request that moves money if the PIN is wrong, or if the user has none yet. */
export function checkPin(account: Account, pin: unknown): void {
  if (!account.pin) refuse("Anda belum membuat PIN.");
  if (pin !== account.pin) refuse("PIN yang Anda masukkan tidak valid.");
}
