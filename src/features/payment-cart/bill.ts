import { rupiah } from "../../helpers/money";
import type { Amount, PaymentSheetBill } from "../wallet";

interface BillParts {
  /** Stands above the items, such as a pupil's name. */
  title?: string;
  items: PaymentSheetBill["items"];
  /** What the items cost, as the service has counted it. By default the sum of their prices. */
  sub_total?: Amount;
  platform_fee?: Amount;
  /** The fee of the chosen way to pay. */
  bank_fee?: Amount;
}

/** Makes the bill that the payment sheet and the summaries show. Amounts may come as texts. */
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
