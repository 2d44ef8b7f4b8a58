import { showFailureSoon, showToast } from "../../core/messages";
import { useSendOnce } from "../../core/useSendOnce";
import { useTask } from "../../core/useTask";
import type { CartEntry } from "./records";
import { type Checkout, checkOut } from "./requests";
import { GONE, usePaymentCart } from "./usePaymentCart";

/**
 * Chooses the way to pay an entry. Before that, the cart is read anew: another phone, or an earlier try without a
 * reply, may already have chosen a way.
 */
export function useCheckout() {
  const { reload } = usePaymentCart();
  const [send] = useSendOnce({ refreshes: ["payment_cart"] });
  const [run, running] = useTask();
  const onPayment = async (seen: CartEntry, way: Omit<Checkout, "trx_code">): Promise<CartEntry | undefined> => {
    const { trx_code, channel_type } = seen;
    let entry: CartEntry | undefined;
    await run(async () => {
      const cart = await reload();
      if (!cart) return;
      const now = cart.find((one) => one.trx_code === trx_code);
      if (!now) return showFailureSoon(GONE);
      // Somebody may already be at the bank with the code of the way that was chosen. Another choice would make that
      // code invalid.
      if (now.channel_type && !channel_type) {
        entry = now;
        return showToast("Cara bayar tagihan ini sudah dipilih sebelumnya.");
      }
      await send(checkOut({ ...way, trx_code }), (reply) => {
        entry = reply;
      });
    });
    return entry;
  };
  return [onPayment, running] as const;
}
