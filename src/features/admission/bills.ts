import { isOne } from "../../core/roles";
import { sameId } from "../../helpers/choice";
import type { AdmissionBill, Registrant } from "./records";

export interface BillLine extends AdmissionBill {
  /** How much of the price the school asks for, in percent. */
  adj?: number | string | null;
  paid?: boolean;
}

/** The bills that the family has paid, from the service's JSON text. If that can't be read, there are none. */
export function paidBills(text?: string | null): Pick<AdmissionBill, "id" | "amount">[] {
  try {
    const paid = JSON.parse(text || "[]");
    return Array.isArray(paid) ? paid.filter((bill) => bill && typeof bill === "object") : [];
  } catch {
    return [];
  }
}

const isFor = ({ alumni_only }: AdmissionBill, { alumni }: Registrant) => !isOne(alumni_only) || isOne(alumni);

/** A candidate's bills: those that the family has paid, and the `open` ones. */
export function billLines(
  bills: AdmissionBill[],
  adjustments: { bill_id: number | string; adjustment: number }[],
  registrant: Registrant,
) {
  const paid = paidBills(registrant.paid_bill_ids);
  return {
    paid: paid.map((bill): BillLine => ({ ...bills.find(({ id }) => sameId(id, bill.id)), ...bill, paid: true })),
    open: [...bills]
      .reverse()
      .filter((bill) => isFor(bill, registrant) && !paid.some(({ id }) => sameId(id, bill.id)))
      .map(
        (bill): BillLine => ({ ...bill, adj: adjustments.find(({ bill_id }) => sameId(bill_id, bill.id))?.adjustment }),
      ),
  };
}

/**
 * What a bill costs. Two things may lower its price: the school's adjustment, `adj`, and the share that a former pupil
 * pays, `alumni`. The payment applies both. The list leaves out the former pupil's share if there is an adjustment.
 */
export function lineAmount(
  { amount, adj, alumni, paid }: BillLine,
  isAlumnus: boolean,
  where: "list" | "payment",
): number {
  if (paid) return Number(amount);
  const adjusted = (adj ?? null) !== null;
  const share = isAlumnus && alumni && (where === "payment" || !adjusted) ? Number(alumni) : 1;
  // Multiplies whole percentages and divides at the end, so that no rounding error takes a rupiah away.
  return Math.floor((Number(amount) * Math.round(share * 100) * (adjusted ? Number(adj) : 100)) / 10_000);
}
