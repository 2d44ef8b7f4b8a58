import { rupiah } from "../../helpers/money";
import type { Amount, PaymentSheetBill } from "../wallet";

interface BillParts {
  /** Over the items, such as a student's name. */
  title?: string;
  items: PaymentSheetBill["items"];
  /** What the items cost as the service counts them; without it their sum. */
  sub_total?: Amount;
  platform_fee?: Amount;
  /** Of a chosen way to pay. */
  bank_fee?: Amount;
}

/** What is paid, as the payment sheet and the summaries show it. Amounts may come as texts. */
export function billOf({ title, items, platform_fee, bank_fee, ...parts }: BillParts): PaymentSheetBill {
  const priced = items.map((item) => ({ ...item, price: rupiah(item.price) }));
  const sub_total = rupiah(parts.sub_total ?? priced.reduce((sum, { price }) => sum + price, 0));
  const admin_fee = rupiah(platform_fee);
  return {
    title,
    sub_total,
    admin_fee,
    other_fee: bank_fee === undefined ? undefined : [{ title: "Biaya Bank", value: rupiah(bank_fee) }],
    total: sub_total + admin_fee + rupiah(bank_fee),
    items: priced,
  };
}
