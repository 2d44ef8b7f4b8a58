import { formatDate } from "../../../helpers/dates";
import { BillCard } from "./BillCard";
import { periodOf } from "./lines";
import type { BillLine } from "./requests";

interface PaidBillProps {
  line: BillLine;
  chosen: boolean;
  onPress?: () => void;
}

export const PaidBill = ({ line, ...choice }: PaidBillProps) => (
  <BillCard
    title={line.type_name}
    period={[periodOf(line), line.year].filter(Boolean).join(" - ")}
    date={`Dibayar pada: ${formatDate(line.payment_date)}`}
    amount={line.payment_amount}
    tone="success"
    {...choice}
  />
);
