import { isOne } from "../../../core/roles";
import { formatDate } from "../../../helpers/dates";
import { rupiah } from "../../../helpers/money";
import { toSentenceCase, withDashes } from "../../../helpers/text";
import { billOf } from "../../payment-cart";
import type { BillInquiry, BillLine, BillPayment } from "./requests";

/** Whether a bill is mandatory, so that the user can't remove it from the choice. */
export const isLocked = ({ enable_mandatory_items }: BillInquiry, { mandatory }: BillLine) =>
  isOne(enable_mandatory_items) && isOne(mandatory);

export const periodOf = ({ period_name, period }: BillLine) => withDashes`${toSentenceCase(period_name)} ${period}`;

export const lastDay = ({ due_date }: BillLine) =>
  due_date ? `Pembayaran Terakhir: ${formatDate(`${due_date} 23:59`)}` : undefined;

/** Whether two payments are for the same bills at the same price. Their transaction codes may differ. */
export const isSamePayment = (one: BillPayment, other: BillPayment): boolean =>
  String(one.bill_items) === String(other.bill_items) && one.total_fee === other.total_fee;

/** The payment of the chosen bills: `bill` is for the payment sheet, `payment` for the service. */
export function paymentOf({ trx_code, platform_fee }: BillInquiry, chosen: BillLine[]) {
  const items = chosen.map(({ id, type_name: name, period_name, period, fee: price }) => ({
    id,
    name,
    description: withDashes`${period_name} ${period}`,
    price,
  }));
  const bill = billOf({ items, platform_fee });
  const payment: BillPayment = {
    trx_code,
    bill_items: chosen.map(({ id }) => id),
    base_fee: rupiah(bill.sub_total),
    platform_fee: rupiah(bill.admin_fee),
    total_fee: rupiah(bill.total),
  };
  return { bill, payment };
}
