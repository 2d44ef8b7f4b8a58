import { useEffect, useRef, useState } from "react";
import { closeAlert } from "../../../core/messages";
import { forgotPin, offerReset, offerTopUp } from "./leads";
import { outcomeOf, type PaymentCallback } from "./outcome";
import { PinPad } from "./PinPad";
import type { PinOptions, Submit } from "./showInputPin";

const TRIES = 3;

/** The pad in the alert host. It closes by the outcome that its caller reports. */
export default function PinSheet({ onSubmit, callbackNotUsed, onCancel, onClosed }: PinOptions & { onSubmit: Submit }) {
  const [state, setState] = useState<"open" | "sending" | "closed">("open");
  const wrong = useRef(0);
  const shown = useRef(true);
  useEffect(() => {
    shown.current = true;
    return () => {
      shown.current = false;
    };
  }, []);

  const close = (done = false) => {
    setState("closed");
    // Another message may have taken the pad's place meanwhile.
    if (shown.current) closeAlert();
    if (!done) onClosed?.();
  };

  const settle: PaymentCallback["onSettled"] = (reply) => {
    const outcome = outcomeOf(reply);
    if (outcome === "wrongPin") wrong.current++;
    if (outcome === "refused" || (outcome === "wrongPin" && wrong.current < TRIES)) return setState("open");
    close(outcome === "done");
    if (outcome === "lowBalance") offerTopUp();
    if (outcome === "wrongPin") offerReset(onCancel);
  };
  const submit = (pin: string) => {
    if (callbackNotUsed) close(true);
    else setState("sending");
    onSubmit(pin, { onSettled: callbackNotUsed ? () => {} : settle });
  };
  const leave = (then?: () => void) => {
    if (state !== "open") return;
    close();
    then?.();
  };

  return (
    <PinPad
      onPin={submit}
      onForgot={() => leave(forgotPin)}
      onClose={() => leave(onCancel)}
      loading={state === "sending"}
      closing={state === "closed"}
    />
  );
}
