import { BRANCH_APP_DATA } from "../../core/branchConfig";
import { refresh, useList } from "../../core/queries";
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
    /** The cart couldn't be read, and no older copy can be shown. */
    failed: !!error && !data,
    onRefresh: () => refresh("payment_cart"),
    /** Reads the cart anew. Gives undefined if that fails. */
    reload: async (): Promise<CartEntry[] | undefined> => {
      const { isSuccess, data: reply } = await refetch();
      return isSuccess ? reply.data : undefined;
    },
  };
}
