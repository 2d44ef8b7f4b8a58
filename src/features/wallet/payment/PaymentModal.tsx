import { useEffect, useRef, useState } from "react";
import { lazyScreen } from "../../../components/page/lazyScreen";
import { Modal } from "../../../components/window/Modal";
import { closeAlert } from "../../../core/messages";
import type { PaymentCallback } from "../pin/outcome";
import type { PaymentChannel, PaymentSheetBill } from "../records";
import type { MethodKind } from "./methods";

/** What the caller pays with: the chosen method, and the PIN for savings or the phone number for an e-wallet. */
export interface Payment extends PaymentChannel {
  pin?: string;
  phone?: string;
  callback: Required<PaymentCallback>;
}

export interface PaymentModalProps {
  isVisible: boolean;
  /** Asks the caller to close the sheet; spelt as its callers know it. */
  onDissmiss: () => void;
  data: PaymentSheetBill;
  /** Sends the payment and lets `callback.onSettled` be called at its end. Only after a refusal does the sheet stay. */
  onSubmit: (payment: Payment) => void;
  methodAvailable?: readonly MethodKind[];
  banksChannel?: "cashin" | "ppdb";
}

/** What the user has chosen; it stays as long as the caller keeps the sheet. */
export interface Choice {
  method?: PaymentChannel;
  phone: string;
}

export type Submit = (payment: Omit<Payment, "callback">, onEnd: () => void) => void;

const PaymentPage = lazyScreen(() => import("./PaymentPage"));

/** Lets the user pay a bill: choose a method, see what stands against it, give the PIN. The caller sends the payment. */
export default function PaymentModal(props: PaymentModalProps) {
  const { isVisible, onDissmiss, onSubmit } = props;
  const [choice, setChoice] = useState<Choice>({ phone: "" });
  const wasVisible = useRef(false);
  const closings = useRef(0);
  const close = useRef(onDissmiss);
  close.current = onDissmiss;
  useEffect(() => {
    if (wasVisible.current && !isVisible) {
      closings.current++;
      closeAlert();
    }
    wasVisible.current = isVisible;
  }, [isVisible]);
  const submit: Submit = (payment, onEnd) => {
    const before = closings.current;
    // By the time the answer comes, the sheet may show another bill.
    const isOpen = () => closings.current === before;
    const onSettled: PaymentCallback["onSettled"] = (ended) => {
      onEnd();
      if (isOpen() && ended.end !== "refused") close.current();
    };
    onSubmit({ ...payment, callback: { onSettled, isOpen } });
  };
  return (
    <Modal variant="screen" headerTitle="Pembayaran" isVisible={isVisible} onDissmiss={onDissmiss}>
      <PaymentPage {...{ ...props, choice, setChoice, onSubmit: submit }} />
    </Modal>
  );
}
