import type { LoanRecord, LoanRepayment } from "../../src/features/cooperative/loan/records";
import type { CoopMember } from "../../src/features/cooperative/records";
import type { Account } from "./accounts";
import { type Entry, OUTSIDE, record } from "./ledger";

/** A member of the cooperative. The member's savings are accounts in the ledger. */
export interface Member extends CoopMember {
  /** The id of the user who has claimed this membership in the application, if anybody has. */
  user?: number;
}

/** What a member saves for one purpose, such as a pilgrimage. */
export interface Pocket {
  code: string;
  member: number;
  name: string;
  description: string;
}

/** The principal saving and the mandatory saving, which every member has to pay in. */
export const shares = { primary: 100_000, mandatory: 50_000 };

export const shareAccount = (member: number) => `koperasi-pokok-${member}`;
export const voluntaryAccount = (member: number) => `koperasi-sukarela-${member}`;
export const pocketAccount = (code: string) => `koperasi-kantong-${code}`;

const UNCLAIMED = 900;
const AHMAD = 2;

/** The cooperative's members: the staff, and one membership that nobody has claimed in the application yet. */
export const coopMembers = (accounts: Account[]): Member[] =>
  [
    ...accounts
      .filter(({ employee }) => employee)
      .map(({ id, name, phone }) => ({
        id,
        user: Number(id),
        name,
        phone,
        status: "approved" as const,
        nia: `3010${String(id).padStart(4, "0")}`,
        role: "anggota_biasa",
        join_date: "2023-07-01",
      })),
    { id: UNCLAIMED, status: "approved" as const, nia: "12345678", join_date: "2024-01-15", role: "anggota_biasa" },
  ].map((member) => ({
    ...member,
    id: Number(member.id),
    credit_line: "5000000",
    credit_usage: Number(member.id) === AHMAD ? 600_000 : 0,
  }));

/** Adds to the ledger what the owner of the unclaimed membership has paid in at the office. */
export function withShares(ledger: Entry[]): Entry[] {
  const paid: [string, number][] = [
    [shareAccount(UNCLAIMED), shares.primary + shares.mandatory],
    [voluntaryAccount(UNCLAIMED), 300_000],
    [voluntaryAccount(UNCLAIMED), 50_000],
  ];
  for (const [to, amount] of paid) record(ledger, { from: OUTSIDE, to, amount, remarks: "Simpanan koperasi" });
  return ledger;
}

/** Ahmad Fauzan's loans: one waits for approval, one runs, and one is paid back. */
export const openingLoans = (): (LoanRecord & { paid?: boolean })[] =>
  (
    [
      {
        id: 3,
        status: "waiting",
        reason: "Laptop untuk mengajar",
        trx_type: "purchase",
        trx_date: "2026-06-08 10:00:00",
      },
      { id: 2, status: "approved", reason: "Biaya kuliah", trx_type: "cashout", trx_date: "2026-04-10 09:30:00" },
      { id: 1, status: "approved", reason: "Renovasi dapur", trx_type: "cashout", trx_date: "2025-09-02 13:00:00" },
    ] as const
  ).map((loan) => ({
    ...loan,
    member_id: AHMAD,
    trx_code: `PJM${String(loan.id).padStart(5, "0")}`,
    amount: "600000",
    selfpickup: null,
    loan_name: "qardh tanpa margin",
    tenure: 3,
    amount_per_tenure: 200_000,
    provision: 6000,
    admin_fee: "3000",
    paid: loan.id === 1,
  }));

/** Bills for Ahmad's loans: all three of the loan that is paid back, and the first one of the loan that runs. */
export const openingLoanBills = (): (LoanRepayment & { loan: number })[] =>
  [
    { loan: 1, seq: 1, day: "2025-09-28", payment_method: "va", payment_bank: "bni" },
    { loan: 1, seq: 2, day: "2025-10-28", payment_method: "qris" },
    { loan: 1, seq: 3, day: "2025-11-28", payment_method: "qris" },
    { loan: 2, seq: 1, day: "2026-04-28" },
  ].map(({ day, ...bill }, index) => ({
    ...bill,
    id: 4001 + index,
    member_id: AHMAD,
    trx_type: "cashout",
    loan_name: "qardh tanpa margin",
    tenure: 3,
    total_invoice: bill.seq === 1 ? 209_000 : "200000",
    due_date: day,
    billing_date: day,
    payment_date: bill.payment_method && `${day} 08:00:00`,
  }));
