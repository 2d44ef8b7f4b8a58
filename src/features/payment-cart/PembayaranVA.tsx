import { lazyScreen } from "../../components/page/lazyScreen";
import type { PaymentSheetBill } from "../wallet";
import type { CartEntry } from "./records";

export interface PembayaranVAProps {
  /** The deadline, or empty if it is unknown. */
  expired_on: string;
  bankLogo?: string;
  bankName: string;
  accountNumber: string;
  /** The bank's key, such as "bni". */
  bankValue: string;
  /** What is paid, if that is an entry of the cart. For any other bill there is `paymentData`. */
  summary?: CartEntry;
  paymentData?: PaymentSheetBill;
}

const Page = lazyScreen(() => import("./VirtualAccount"));

/** Shows how to pay through a virtual account: an account number at a bank that is made for this payment alone. */
export const PembayaranVA = (props: PembayaranVAProps) => <Page {...props} />;
