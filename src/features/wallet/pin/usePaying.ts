import { useCallback, useEffect, useRef, useState } from "react";
import type { PaymentCallback } from "./outcome";

/**
 * For a window in which the user pays. `begin` gives the callback that has to be told when the payment has ended, or
 * nothing while another payment runs. The window then closes, except after a refusal. A payment whose window was closed
 * before its end no longer changes that window.
 */
export function usePaying(isVisible: boolean, close: () => void) {
  const [paying, setPaying] = useState(false);
  // A ref changes at once, since several taps may come before the next drawing.
  const running = useRef<PaymentCallback>(undefined);
  const latest = useRef(close);
  latest.current = close;
  const run = useCallback((payment?: PaymentCallback) => {
    running.current = payment;
    setPaying(!!payment);
  }, []);
  useEffect(() => (isVisible ? run : undefined), [isVisible, run]);

  const begin = (): Required<PaymentCallback> | undefined => {
    // While it closes, the window still gets taps and keys.
    if (running.current || !isVisible) return undefined;
    const isOpen = () => running.current === payment;
    const payment: Required<PaymentCallback> = {
      isOpen,
      onSettled: ({ end }) => {
        if (!isOpen()) return;
        run();
        if (end !== "refused") latest.current();
      },
    };
    run(payment);
    return payment;
  };
  return [begin, paying] as const;
}
