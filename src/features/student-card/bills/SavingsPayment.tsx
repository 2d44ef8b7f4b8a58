import { useRef, useState } from "react";
import { SuccessModal } from "../../../components/window/SuccessModal";
import { Text } from "../../../core/theme";
import { useUser } from "../../../core/user";
import { formatRp } from "../../../helpers/money";
import { PaymentModal, type PaymentSheetBill, pay } from "../../wallet";
import { type BillPayment, payBills } from "./requests";

/** A payment of bills: `bill` is for the payment sheet, `payment` for the service. */
export interface Due {
  bill: PaymentSheetBill;
  payment: BillPayment;
}

interface SavingsPaymentProps {
  /** The payment. The sheet is open while there is one. */
  due?: Due;
  onClose: () => void;
  onPaid: (payment: BillPayment) => void;
}

/** Lets the user pay bills from savings, and says when they are paid. */
export function SavingsPayment({ due, onClose, onPaid }: SavingsPaymentProps) {
  const { user } = useUser();
  const [paid, setPaid] = useState(false);
  // While the sheet closes, it still shows the payment.
  const latest = useRef(due);
  latest.current = due ?? latest.current;
  if (!latest.current) return null;

  const { bill, payment } = latest.current;
  // The payment sheet has to close before the next window can open.
  const show = () => setTimeout(() => setPaid(true), 500);
  return (
    <>
      <PaymentModal
        isVisible={!!due}
        onDissmiss={onClose}
        data={bill}
        methodAvailable={savings}
        onSubmit={({ pin = "", callback }) => {
          // Two payments may cost the same, so the name says which bills are paid for whom.
          const bills = bill.items.map(({ name, description }) => `${name} ${description}`).join(", ");
          const name = `Pembayaran tagihan pendidikan ${formatRp(bill.total)}\n${bill.title}: ${bills}`;
          const options = { name, done: () => onPaid(payment), show, refreshes: ["inquiry", "payment_cart", "paid"] };
          pay(payBills({ ...payment, payment_account: user?.eva }, pin), options, callback);
        }}
      />
      <SuccessModal
        show={paid}
        setShow={setPaid}
        content={
          <Text variant="body_1" textAlign="center">
            Pembayaran tagihan pendidikan berhasil.
          </Text>
        }
      />
    </>
  );
}

const savings = ["tabungan"] as const;
