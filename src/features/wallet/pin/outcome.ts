import type { Outcome } from "../../../core/request";

/** How the request for which a PIN was asked has ended. */
export type Ended = Pick<Outcome, "end"> & Partial<Outcome>;

/** Tells refusals apart, which the services do by their words alone. */
export function reasonOf({ end, message = "" }: Ended): Outcome["end"] | "lowBalance" | "wrongPin" {
  if (end !== "refused") return end;
  if (/tidak mencukupi/i.test(message)) return "lowBalance";
  return /tidak valid/i.test(message) ? "wrongPin" : "refused";
}

/** What the pad and the payment sheet hand to their caller, whose request calls it once it has ended. */
export interface PaymentCallback {
  onSettled: (ended: Ended) => void;
  /** Whether the sheet that has asked still stands there. */
  isOpen?: () => boolean;
}
