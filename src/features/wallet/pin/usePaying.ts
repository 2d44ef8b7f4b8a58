import { useCallback, useEffect, useRef, useState } from "react";
import type { PaymentCallback } from "./outcome";

/**
 * For a window that pays, one payment at a time: `begin` gives what its caller reports the end to, or nothing while one
 * runs. Only after a refusal does the window stay. One that was closed meanwhile no longer hears of its payment.
 */
export function usePaying(isVisible: boolean, close: () => void) {
  const [paying, setPaying] = useState(false);
  // Ten taps may come before a redraw.
  const running = useRef<PaymentCallback>(undefined);
  const latest = useRef(close);
  latest.current = close;
  const run = useCallback((payment?: PaymentCallback) => {
    running.current = payment;
    setPaying(!!payment);
  }, []);
  useEffect(() => (isVisible ? run : undefined), [isVisible, run]);

  const begin = (): Required<PaymentCallback> | undefined => {
    // On its way out the window still hears taps and keys.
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
