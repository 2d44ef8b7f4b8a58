import type { Context } from "hono";
import { refuse } from "./answers";
import type { Account } from "./data/accounts";
import { signedIn } from "./session";
import { db } from "./state";

/** Whether the school has accepted somebody as the pupil's guardian. */
export const isGuardian = (user: number, student: number): boolean =>
  db.links.some((link) => link.guardian === user && link.student === student && link.decision === "approved");

/** For what only a pupil's guardians may see or do; anybody else's request ends here. */
export function guardianOf(c: Context, student?: number): Account {
  const account = signedIn(c);
  if (!student || !isGuardian(account.id, student)) refuse("Anda tidak terdaftar sebagai wali santri ini.", 403);
  return account;
}
