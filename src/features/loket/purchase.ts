import type { User } from "../../core/records";
import { isOne } from "../../core/roles";
import type { Amount, PinCall } from "../wallet";

/** One thing that can be paid, exactly as the user reads it before saying yes. */
export interface Offer {
  lines: string[];
  price: Amount;
  pay: (pin: string) => PinCall;
  /** A visitor is asked to sign in. */
  signIn?: boolean;
  /** Only for users whose identity is approved. */
  identity?: boolean;
}

export interface Purchase {
  /** What the open sheet is about. */
  offer?: Offer;
  step: "summary" | "confirmed" | "done" | "unknown";
  /** What is being paid; its sheet may have been closed since. */
  running?: Offer;
}

export type Outcome = "done" | "refused" | "unknown";

export type PurchaseEvent =
  | { type: "offer"; offer: Offer }
  | { type: "yes" | "pay" | "close" }
  | { type: "settled"; offer: Offer; outcome: Outcome };

export const noPurchase: Purchase = { step: "summary" };

/** What an event makes of a purchase; the same one when it changes nothing. */
export function after(purchase: Purchase, event: PurchaseEvent): Purchase {
  const { offer, step, running } = purchase;
  switch (event.type) {
    case "offer":
      return { offer: event.offer, step: "summary", running };
    case "yes":
      return offer && step === "summary" ? { ...purchase, step: "confirmed" } : purchase;
    case "pay":
      return offer && step === "confirmed" && !running ? { ...purchase, running: offer } : purchase;
    case "close":
      return offer ? { step: "summary", running } : purchase;
    case "settled":
      if (event.offer !== running) return purchase;
      if (event.offer !== offer || event.outcome === "refused") return { offer, step };
      return { offer, step: event.outcome };
  }
}

export type View = "signIn" | "done" | "unknown" | "paying" | "identity" | "noPin" | "pin" | "summary";

/** What the sheet shows: the first that holds. */
export function viewOf({ offer, step, running }: Purchase, user?: User): View | undefined {
  if (!offer) return undefined;
  if (offer.signIn && !user) return "signIn";
  if (step === "done" || step === "unknown") return step;
  if (running) return "paying";
  if (step === "summary") return "summary";
  if (offer.identity && user?.account_kyc !== "approved") return "identity";
  return isOne(user?.account_pin) ? "pin" : "noPin";
}
