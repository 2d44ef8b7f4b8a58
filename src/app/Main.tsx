import { useEffect } from "react";
import { stackOf } from "../components/page/routes";
import { useLocation } from "../core/location";
import { useNotifications } from "../core/notifications/useNotifications";
import { setShowPaymentCart } from "../core/slices/main";
import { useAppDispatch, useAppSelector } from "../core/store";
import { PaymentCartButton } from "../features/payment-cart/PaymentCartButton";
import { rootRoutes } from "./rootRoutes";
import { station } from "./stacks";
import { useUserSetup } from "./useUserSetup";

const Root = stackOf(rootRoutes);
const AttendanceDevice = stackOf({ "e-attendance": station });

/** The root navigator. It also keeps the position, the user's record and the notices up to date. */
export function Main() {
  const dispatch = useAppDispatch();
  const takesAttendance = useAppSelector(({ main }) => !!main.attendanceUser);
  useLocation({ showDialog: false });
  useUserSetup();
  useNotifications();
  useEffect(() => {
    dispatch(setShowPaymentCart(true));
  }, [dispatch]);
  if (takesAttendance) return <AttendanceDevice />;
  return (
    <>
      <Root />
      <PaymentCartButton />
    </>
  );
}
