import { BRANCH_APP_DATA } from "../../core/branchConfig";
import { refresh, useList } from "../../core/queries";
import { useAppSelector } from "../../core/store";
import type { CartEntry } from "./records";
import { cartList } from "./requests";

const nothing: CartEntry[] = [];

/** Of what the cart held a moment ago, and doesn't any more. */
export const GONE =
  "Tagihan ini sudah tidak ada di Rencana Pembayaran dan mungkin sudah dibayar. Periksa riwayat pembayarannya.";

/** What the user has saved to pay later, one entry for each student. */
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
    /** Whether the way to the cart floats over the screens. */
    showPaymentCartButton: wanted && BRANCH_APP_DATA.with_payment_cart && paymentCart.length > 0,
    isFetching,
    /** There is nothing to show, not even something old. */
    failed: !!error && !data,
    onRefresh: () => refresh("payment_cart"),
    /** The cart as the service holds it now; nothing when it can't be read. */
    reload: async (): Promise<CartEntry[] | undefined> => {
      const { isSuccess, data: reply } = await refetch();
      return isSuccess ? reply.data : undefined;
    },
  };
}
