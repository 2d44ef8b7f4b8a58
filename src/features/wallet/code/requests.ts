import type { Call } from "../../../core/request";

/** Lets a cashier take one payment from the savings. */
export interface PaymentCode {
  code: number | string;
  /** "DD-MM-YYYY HH:mm:ss", local time. */
  expired_on: string;
}

export const paymentCode = (pin: string): Call<PaymentCode | null> => ({
  name: "niagora_otp",
  endpoint: "endpointSaving",
  method: "post",
  url: "niagora/otp",
  body: { pin },
});
