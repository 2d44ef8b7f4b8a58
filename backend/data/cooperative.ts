import type { CoopMember } from "../../src/features/cooperative/records";
import type { Account } from "./accounts";
import { type Entry, OUTSIDE, record } from "./ledger";

/** A membership; its savings are accounts of the ledger. */
export interface Member extends CoopMember {
  /** The account that it belongs to, once one has claimed it. */
  user?: number;
}

/** What a member saves for. */
export interface Pocket {
  code: string;
  member: number;
  name: string;
  description: string;
}

/** The principal saving and the mandatory one, as every member pays them. */
export const shares = { primary: 100_000, mandatory: 50_000 };

export const shareAccount = (member: number) => `koperasi-pokok-${member}`;
export const voluntaryAccount = (member: number) => `koperasi-sukarela-${member}`;
export const pocketAccount = (code: string) => `koperasi-kantong-${code}`;

const UNCLAIMED = 900;

/** The staff, and one member who hasn't been in the application yet. */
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
  ].map((member) => ({ ...member, id: Number(member.id), credit_line: "5000000", credit_usage: 0 }));

/** What the unclaimed member has paid in at the office. */
export function withShares(ledger: Entry[]): Entry[] {
  const paid: [string, number][] = [
    [shareAccount(UNCLAIMED), shares.primary + shares.mandatory],
    [voluntaryAccount(UNCLAIMED), 350_000],
  ];
  for (const [to, amount] of paid) record(ledger, { from: OUTSIDE, to, amount, remarks: "Simpanan koperasi" });
  return ledger;
}
