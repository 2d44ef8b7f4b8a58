import { lazyScreen } from "../../components/page/lazyScreen";
import type { PaymentSheetBill } from "../wallet";
import type { CartEntry } from "./records";

export interface PembayaranVAProps {
  /** Until when it can be paid; empty where nobody knows. */
  expired_on: string;
  bankLogo?: string;
  bankName: string;
  accountNumber: string;
  /** The bank's key, such as "bni". */
  bankValue: string;
  /** What is paid: an entry of the cart, or any other bill. */
  summary?: CartEntry;
  paymentData?: PaymentSheetBill;
}

const Page = lazyScreen(() => import("./VirtualAccount"));

/** How to pay what by virtual account. */
export const PembayaranVA = (props: PembayaranVAProps) => <Page {...props} />;
