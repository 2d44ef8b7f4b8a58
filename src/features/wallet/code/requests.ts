import { readDeadline } from "../../../helpers/dates";
import type { PinCall } from "../pin/sendPayment";

/** Lets a cashier take one payment from the savings. */
export interface PaymentCode {
  code: number | string;
  /** "DD-MM-YYYY HH:mm:ss", without a time zone. */
  expired_on: string;
}

export const expiryOf = ({ expired_on }: PaymentCode) =>
  readDeadline(String(expired_on).replace(/^(\d\d)-(\d\d)-(\d{4})/, "$3-$2-$1"));

export const paymentCode = (pin: string): PinCall<PaymentCode | null> => ({
  name: "niagora_otp",
  endpoint: "endpointSaving",
  method: "post",
  url: "niagora/otp",
  body: { pin },
  pays: null,
});
