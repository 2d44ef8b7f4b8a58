import { isOne } from "../../core/roles";
import type { AdmissionBill, Registrant } from "./records";

export interface BillLine extends AdmissionBill {
  /** The percentage of the price that is asked for. */
  adj?: number | string | null;
  paid?: boolean;
}

const same = (one: unknown, other: unknown) => String(one) === String(other);

/** What was paid before; a text that can't be read tells of nothing. */
export function paidBills(text?: string | null): Pick<AdmissionBill, "id" | "amount">[] {
  try {
    const paid = JSON.parse(text || "[]");
    return Array.isArray(paid) ? paid.filter((one) => one && typeof one === "object") : [];
  } catch {
    return [];
  }
}

const isFor = ({ alumni_only }: AdmissionBill, { alumni }: Registrant) => !isOne(alumni_only) || isOne(alumni);

/** What a candidate has to pay, may pay and has paid. */
export function billLines(
  bills: AdmissionBill[],
  adjustments: { bill_id: number | string; adjustment: number }[],
  registrant: Registrant,
) {
  const paid = paidBills(registrant.paid_bill_ids);
  return {
    paid: paid.map((one): BillLine => ({ ...bills.find(({ id }) => same(id, one.id)), ...one, paid: true })),
    open: [...bills]
      .reverse()
      .filter((bill) => isFor(bill, registrant) && !paid.some(({ id }) => same(id, bill.id)))
      .map(
        (bill): BillLine => ({ ...bill, adj: adjustments.find(({ bill_id }) => same(bill_id, bill.id))?.adjustment }),
      ),
  };
}

/**
 * What a line costs. A former pupil's share counts on the list only where the price wasn't adjusted already; where it is
 * paid, both count.
 */
export function lineAmount(
  { amount, adj, alumni, paid }: BillLine,
  isAlumnus: boolean,
  where: "list" | "payment",
): number {
  if (paid) return Number(amount);
  const adjusted = (adj ?? null) !== null;
  const share = isAlumnus && alumni && (where === "payment" || !adjusted) ? Number(alumni) : 1;
  // Whole percents are divided last, so that no fraction is left of them.
  return Math.floor((Number(amount) * Math.round(share * 100) * (adjusted ? Number(adj) : 100)) / 10_000);
}
