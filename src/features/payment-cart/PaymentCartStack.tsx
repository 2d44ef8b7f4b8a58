import { useFocusEffect } from "@react-navigation/native";
import { useCallback } from "react";
import { stackOf } from "../../components/page/routes";
import { setShowPaymentCart } from "../../core/slices/main";
import { store } from "../../core/store";
import { cartRoutes } from "./routes";

const Stack = stackOf(cartRoutes);

/** Hides the floating button that opens the cart while the cart is open. */
function CartStack() {
  useFocusEffect(
    useCallback(() => {
      store.dispatch(setShowPaymentCart(false));
      return () => void store.dispatch(setShowPaymentCart(true));
    }, []),
  );
  return <Stack />;
}

export const PaymentCartStack = Object.assign(CartStack, { routes: cartRoutes });
