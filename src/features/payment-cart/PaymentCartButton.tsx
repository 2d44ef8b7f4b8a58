import { type ComponentType, useEffect, useState } from "react";
import type { BubbleProps } from "./Bubble";
import { usePaymentCart } from "./usePaymentCart";

/** The way to the cart, over every screen. Its code loads when there first is something in the cart. */
export function PaymentCartButton() {
  const { showPaymentCartButton: shown, paymentCart } = usePaymentCart();
  const [Bubble, setBubble] = useState<ComponentType<BubbleProps>>();

  // biome-ignore lint/correctness/useExhaustiveDependencies: a load that has failed is tried again when the cart changes
  useEffect(() => {
    if (!shown || Bubble) return;
    import("./Bubble").then(
      (module) => setBubble(() => module.default),
      () => {},
    );
  }, [shown, paymentCart, Bubble]);

  // It stays while it is hidden, and so does the place where the user has put it.
  return Bubble ? <Bubble shown={shown} cart={paymentCart} /> : null;
}
