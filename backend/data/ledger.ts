import type { MutationEntry } from "../../src/features/wallet/records";
import { formatDateTime } from "../../src/helpers/dates";
import { DAY } from "../clock";
import type { Account } from "./accounts";

/** One movement of money. What leaves an account arrives in others, so the sum over all accounts is always 0. */
export interface Entry {
  id: number;
  trx_code: string;
  /** Local time, "YYYY-MM-DD HH:mm:ss". */
  created_on: string;
  from: string;
  to: string;
  /** What arrives; the fee is taken from the same account besides. */
  amount: number;
  fee: number;
  remarks: string;
  /** What it pays of which bills. */
  bills?: { id: number; amount: number }[];
  /** Of a gift to a campaign: the name that others may read; empty where the giver wants none. */
  donor?: string;
  /** Which kind of zakat it is. */
  zakat?: string;
}

/** Banks, e-wallets and shops: where money comes from and goes to. */
export const OUTSIDE = "luar";
/** Where fees arrive. */
export const FEES = "biaya";

/** The savings account on a pupil's card. */
export const cardAccount = (student: number) => `2010${String(student).padStart(6, "0")}`;

const change = (account: string, { from, to, amount, fee }: Entry) =>
  (to === account ? amount : 0) + (account === FEES ? fee : 0) - (from === account ? amount + fee : 0);

export const balanceOf = (ledger: Entry[], account: string): number =>
  ledger.reduce((sum, entry) => sum + change(account, entry), 0);

/** What the account's holder reads of it, newest first. */
export function movementsOf(ledger: Entry[], account: string): MutationEntry[] {
  let balance = 0;
  return ledger
    .filter((entry) => entry.from === account || entry.to === account)
    .map((entry) => {
      const value = change(account, entry);
      balance += value;
      const { id, trx_code, created_on, remarks } = entry;
      return {
        id,
        trx_code,
        created_on,
        trx_remarks: remarks,
        credit: Math.max(value, 0).toFixed(2),
        debit: Math.max(-value, 0).toFixed(2),
        ending_balance: balance.toFixed(2),
      };
    })
    .reverse();
}

export type Movement = Omit<Entry, "id" | "trx_code" | "created_on" | "fee"> & {
  fee?: number;
  /** How its code begins, by which some purchases are known. */
  mark?: string;
};

/** Writes a movement at the end; nothing that stands in the ledger ever changes. */
export function record(ledger: Entry[], { mark = "TRX", ...movement }: Movement, time = new Date()): Entry {
  const id = ledger.length + 1;
  const created_on = formatDateTime(time, "YYYY-MM-DD HH:mm:ss");
  const trx_code = `${mark}${created_on.slice(0, 10).replaceAll("-", "")}${String(id).padStart(5, "0")}`;
  const entry = { id, trx_code, created_on, fee: 0, ...movement };
  ledger.push(entry);
  return entry;
}

const daysAgo = (days: number) => new Date(Date.now() - days * DAY);

/** How the accounts came to what they hold when the services start: an old balance, a deposit and a purchase. */
export function openingLedger(accounts: Account[], cards: { student: number; balance: number }[]): Entry[] {
  const holders = [
    ...accounts.map(({ eva = "", eva_balance }) => ({ account: eva, balance: Number(eva_balance) })),
    ...cards.map(({ student, balance }) => ({ account: cardAccount(student), balance })),
  ].filter(({ balance }) => balance > 0);
  const ledger: Entry[] = [];
  const past = (days: number, write: (holder: (typeof holders)[number]) => Movement | undefined) => {
    for (const holder of holders) {
      const movement = write(holder);
      if (movement) record(ledger, movement, daysAgo(days));
    }
  };
  const moves = (balance: number) => balance >= 500_000;
  past(90, ({ account: to, balance }) => ({
    from: OUTSIDE,
    to,
    amount: moves(balance) ? balance - 125_000 : balance,
    remarks: "Saldo awal",
  }));
  past(9, ({ account: to, balance }) =>
    moves(balance) ? { from: OUTSIDE, to, amount: 150_000, remarks: "Setor Tabungan" } : undefined,
  );
  past(3, ({ account: from, balance }) =>
    moves(balance)
      ? {
          from,
          to: OUTSIDE,
          amount: 25_000,
          remarks: "Belanja di Koperasi. Daftar Barang: Buku Tulis:2:15000,Pensil:4:10000",
        }
      : undefined,
  );
  return ledger;
}
