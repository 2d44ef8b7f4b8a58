import type { Outcome } from "../../../core/request";

/** How a request with the PIN has ended. */
export type Ended = Pick<Outcome, "end"> & Partial<Outcome>;

/** Tells apart why the service has refused: it says so only in the words of its message. */
export function reasonOf({ end, message = "" }: Ended): Outcome["end"] | "lowBalance" | "wrongPin" {
  if (end !== "refused") return end;
  if (/tidak mencukupi/i.test(message)) return "lowBalance";
  return /tidak valid/i.test(message) ? "wrongPin" : "refused";
}

/** What the PIN pad and the payment sheet give to the screen that pays, which hands it on to `pay`. */
export interface PaymentCallback {
  /** Called when the request has ended. */
  onSettled: (ended: Ended) => void;
  /** Whether the pad or sheet that has asked for the PIN is still open. */
  isOpen?: () => boolean;
}
