import { navigate } from "../../../core/navigation";
import type { CartEntry } from "../records";

const types = ["bank_va", "ewallet_apps", "ewallet_qris"];

/** Whether a checkout has led to a way to pay that this application can show. */
export const isPayable = (entry?: CartEntry): entry is CartEntry => types.includes(entry?.channel_type ?? "");

/** Shows how an entry can be paid outside the application. */
export function openPayment(data: CartEntry, openPaymentLink?: boolean): void {
  const { channel_type } = data;
  if (channel_type === "bank_va") navigate("payment-cart", { screen: "select-bank-va", params: { data } });
  else if (channel_type === "ewallet_apps")
    navigate("payment-cart", { screen: "detail-wallet", params: { data, openPaymentLink } });
  else navigate("payment-cart", { screen: "detail-qris", params: { data } });
}
