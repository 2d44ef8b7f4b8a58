import { BillWithSummary } from "../wallet";
import { entryBill } from "./lines";
import type { CartEntry } from "./records";

interface SummaryProps {
  data: CartEntry;
  title?: string;
  withShadow?: boolean;
}

/** What an entry of the cart costs, with the fees of the way to pay if that is chosen. */
export const Summary = ({ data, title = "Total pembayaran", withShadow }: SummaryProps) => (
  <BillWithSummary
    data={entryBill(data)}
    title={title}
    withShadow={withShadow}
    paymentMethod={Object.values(data.channel_bank ?? {})[0]?.bank}
  />
);
