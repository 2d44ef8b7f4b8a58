import { rupiah, toMoney } from "../../helpers/money";
import type { CoopMember, CoopStatistic, MemberInvestment } from "./records";

/** A member number with dots, such as "12.34.5678". */
export const groupNumber = (digits: number | string): string => String(digits).replace(/(\d{2})(?=\d{4})/g, "$1.");

export const memberNumber = (member?: CoopMember): string => (member?.nia ? groupNumber(member.nia) : "Belum ada NIA");

/** The sum of a member's savings at the cooperative. The service doesn't tell it for an applicant. */
export function totalSaved({ saving_primary, saving_mandatory, saving_deposit }: CoopMember): number | undefined {
  const known = [saving_primary, saving_mandatory, saving_deposit].filter((amount) => amount !== undefined);
  return known.length ? known.reduce<number>((sum, amount) => sum + rupiah(amount), 0) : undefined;
}

/**
 * A member's part of the cooperative's surplus: a fixed percentage of their savings. If no percentage is set, members
 * share the surplus in proportion to their savings.
 */
export function profitShare(saved?: number, statistics?: CoopStatistic[]): { text: string; rate?: string } {
  if (saved === undefined || !statistics) return { text: "-" };
  const [total, pool, percentage] = statistics;
  if (saved < 0) return { text: toMoney(0) };
  if (percentage) {
    const rate = Number(percentage.value) || 0;
    return { text: toMoney((saved * rate) / 100), rate: `Presentase SHU: ${rate}%` };
  }
  const surplus = rupiah(pool?.value);
  if (!surplus) return { text: "Menunggu Tutup Buku" };
  const allSavings = rupiah(total?.value);
  return { text: toMoney(allSavings ? (surplus * saved) / allSavings : 0) };
}

/** A member's share of an investment, such as "50.000 ( 12.5% )". */
export function shareOf({ share_value, investment_value }: MemberInvestment): string {
  const [share, whole] = [rupiah(share_value), rupiah(investment_value)];
  const amount = toMoney(share, false);
  return whole ? `${amount} ( ${Math.round((share / whole) * 10_000) / 100}% )` : amount;
}
