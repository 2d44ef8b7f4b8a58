import { useSend } from "../../core/useSend";
import type { CartEntry } from "./records";
import { type Checkout, checkOut } from "./requests";

/** Makes an entry payable, one at a time; without an answer the cart tells whether it is. */
export function useCheckout() {
  const [send, running] = useSend({ refreshes: ["payment_cart"] });
  const onPayment = async (checkout: Checkout): Promise<CartEntry | undefined> => {
    let entry: CartEntry | undefined;
    await send(checkOut(checkout), (reply) => {
      entry = reply;
    });
    return entry;
  };
  return [onPayment, running] as const;
}
