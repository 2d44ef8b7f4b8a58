import { type ComponentType, useEffect, useState } from "react";
import type { BubbleProps } from "./Bubble";
import { usePaymentCart } from "./usePaymentCart";

/** The floating button that opens the cart. Its code is only loaded when something is in the cart. */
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

  // A hidden bubble stays mounted, and so keeps the place to which the user has dragged it.
  return Bubble ? <Bubble shown={shown} cart={paymentCart} /> : null;
}
