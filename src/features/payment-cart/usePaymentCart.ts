import { BRANCH_APP_DATA } from "../../core/branchConfig";
import { showFailureSoon } from "../../core/messages";
import { refresh, useList } from "../../core/queries";
import { userNow } from "../../core/request";
import { useAppSelector } from "../../core/store";
import type { CartEntry } from "./records";
import { cartList } from "./requests";

const nothing: CartEntry[] = [];

/** Shown when the cart doesn't hold any more what the user wanted to pay or remove. */
export const GONE =
  "Tagihan ini sudah tidak ada di Rencana Pembayaran dan mungkin sudah dibayar. Periksa riwayat pembayarannya.";

/** The cart: what the user has saved to pay later, one entry for each pupil. */
export function usePaymentCart() {
  const wanted = useAppSelector(({ main }) => !!main.user && main.showPaymentCart);
  const { data, isFetching, error, refetch } = useList({
    ...cartList(),
    loginedOnly: true,
    showError: false,
  });
  const paymentCart = data ?? nothing;
  return {
    paymentCart,
    /** Whether the floating button that opens the cart is shown. */
    showPaymentCartButton: wanted && BRANCH_APP_DATA.with_payment_cart && paymentCart.length > 0,
    isFetching,
    /** Why the cart couldn't be read, if no older copy can be shown. */
    failure: data ? null : error,
    onRefresh: () => refresh("payment_cart"),
    /** Reads the cart anew. If that fails, the user reads why, and the result is undefined. */
    reload: async (): Promise<CartEntry[] | undefined> => {
      const { isSuccess, data: reply, error } = await refetch();
      // If the session has ended, the user reads that instead.
      if (error && userNow()) showFailureSoon(error.message || "Rencana Pembayaran tidak dapat dimuat.");
      return isSuccess ? reply.data : undefined;
    },
  };
}
