import { monthsArr } from "../../helpers/dates";
import { rupiah } from "../../helpers/money";
import { withDashes } from "../../helpers/text";
import { billOf } from "./bill";
import type { BillKind, CartBillLine, CartEntry, Id } from "./records";

/** One thing that an entry pays: a whole bill, a part of one, or pocket money ("bekal"). */
export interface CartLine {
  kind: BillKind | "bekal";
  id: Id;
  name: string;
  /** What the school notes on the bill. */
  description: string;
  price: number;
  /** Tells bills with the same name apart, such as those of different months. */
  period?: string;
}

const amountOf = ({ amount, bill_amount }: CartBillLine) => rupiah(amount) || rupiah(bill_amount);

const periodOf = ({ period_name, period, year }: CartBillLine) =>
  period_name === "Bulanan"
    ? withDashes`${monthsArr[Number(period)]} ${year}`
    : withDashes`${period_name} ${period} -  ${year}`;

export function linesOf({ bill_descriptions }: CartEntry): CartLine[] {
  const { tuition, stipend } = bill_descriptions ?? {};
  const bills = (kind: BillKind) =>
    (tuition?.[kind] ?? []).map((bill) => ({
      kind,
      id: bill.id,
      name: bill.type_name,
      description: bill.remarks ?? "",
      price: amountOf(bill),
      period: `${kind} - ${periodOf(bill)}`,
    }));
  const pocket = { kind: "bekal", id: 0, name: "Uang Bekal", description: "", price: rupiah(stipend?.amount) } as const;
  return [...bills("full"), ...bills("installment"), ...(stipend ? [pocket] : [])];
}

export const getSubtotal = (entry: CartEntry): number => linesOf(entry).reduce((sum, { price }) => sum + price, 0);

/** What an entry costs, as the payment sheet shows it. If the way to pay is chosen, its fees are included. */
export function entryBill(entry: CartEntry) {
  const { student_name: title, amount: sub_total, platform_fee, bank_fee } = entry;
  const items = linesOf(entry).map(({ id, name, description, price }) => ({ id, name, description, price }));
  return billOf(
    entry.channel_type ? { title, items, sub_total, platform_fee, bank_fee: bank_fee ?? 0 } : { title, items },
  );
}

/** Finds a bill in the cart. Ids may be numbers or texts. Pupils of different schools may have the same number. */
export const getBill = (
  cart: CartEntry[],
  { bill_id, student_nis, type }: { bill_id: Id; student_nis?: string; type: BillKind },
): CartLine | undefined =>
  cart
    .filter((one) => String(one.student_nis) === String(student_nis))
    .flatMap((entry) => linesOf(entry))
    .find(({ kind, id }) => kind === type && String(id) === String(bill_id));
