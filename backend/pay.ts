import type { Transaction } from "../src/features/wallet/records";
import { refuse } from "./answers";
import type { Account } from "./data/accounts";
import { balanceOf, type Entry, type Movement, record } from "./data/ledger";
import { checkPin } from "./session";
import { db } from "./state";

/**
 * Pays from a user's savings. A wrong PIN or amount, a blocked account or too little money refuses the request before
 * anything has changed.
 */
export function pay(account: Account, pin: unknown, movement: Omit<Movement, "from">): Entry {
  const { amount, fee = 0 } = movement;
  const from = account.eva ?? "";
  checkPin(account, pin);
  if (Number(account.moneyout_blocked)) refuse("Uang keluar dari akun Anda sedang diblokir.");
  if (!Number.isSafeInteger(amount) || amount <= 0) refuse("Nominal harus diisi.");
  if (balanceOf(db.ledger, from) < amount + fee) refuse("Saldo Anda tidak mencukupi.");
  return record(db.ledger, { ...movement, from });
}

/** The reply to a transfer. */
export const receipt = ({ trx_code, amount, remarks, created_on }: Entry): Transaction => ({
  trx_code,
  trx_value: amount,
  trx_remarks: remarks,
  created_on,
});
