import type { MutationEntry } from "../../src/features/wallet/records";
import { formatDateTime } from "../../src/helpers/dates";
import { DAY } from "../clock";
import type { Account } from "./accounts";

/** One movement of money. What leaves one account arrives in others, so the sum of all accounts is always 0. */
export interface Entry {
  id: number;
  trx_code: string;
  /** Local time, "YYYY-MM-DD HH:mm:ss". */
  created_on: string;
  from: string;
  to: string;
  /** How much arrives. The payer's account pays the fee on top. */
  amount: number;
  fee: number;
  remarks: string;
  /** The school's bills that this pays, and how much of each. */
  bills?: { id: number; amount: number }[];
  /** For a gift to a campaign: the name that other users read. Empty if the giver doesn't want to be named. */
  donor?: string;
  /** For zakat: its kind. */
  zakat?: string;
}

/** The account that stands for banks, e-wallets and shops: everything outside the institution. */
export const OUTSIDE = "luar";
/** The account that gets all fees. */
export const FEES = "biaya";

/** The savings account on a pupil's card. */
export const cardAccount = (student: number) => `2010${String(student).padStart(6, "0")}`;

const change = (account: string, { from, to, amount, fee }: Entry) =>
  (to === account ? amount : 0) + (account === FEES ? fee : 0) - (from === account ? amount + fee : 0);

export const balanceOf = (ledger: Entry[], account: string): number =>
  ledger.reduce((sum, entry) => sum + change(account, entry), 0);

/** An account's movements as its holder reads them, with the balance after each, the latest first. */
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
  /** The first letters of the movement's code, by which the application recognises some kinds of purchases. */
  prefix?: string;
};

/** Adds a movement at the end of the ledger. Requests never change what is already in the ledger. */
export function record(ledger: Entry[], { prefix = "TRX", ...movement }: Movement, time = new Date()): Entry {
  const id = ledger.length + 1;
  const created_on = formatDateTime(time, "YYYY-MM-DD HH:mm:ss");
  const trx_code = `${prefix}${created_on.slice(0, 10).replaceAll("-", "")}${String(id).padStart(5, "0")}`;
  const entry = { id, trx_code, created_on, fee: 0, ...movement };
  ledger.push(entry);
  return entry;
}

const daysAgo = (days: number) => new Date(Date.now() - days * DAY);

/**
 * The ledger when the services start. It gives each account its balance. Accounts with 500.000 or more also have a
 * deposit and a purchase in it.
 */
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
  const isLarge = (balance: number) => balance >= 500_000;
  past(90, ({ account: to, balance }) => ({
    from: OUTSIDE,
    to,
    amount: isLarge(balance) ? balance - 125_000 : balance,
    remarks: "Saldo awal",
  }));
  past(9, ({ account: to, balance }) =>
    isLarge(balance) ? { from: OUTSIDE, to, amount: 150_000, remarks: "Setor Tabungan" } : undefined,
  );
  past(3, ({ account: from, balance }) =>
    isLarge(balance)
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
