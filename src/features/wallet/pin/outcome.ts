import type { ApiEnvelope } from "../../../core/request";

/** How the request for which a PIN was asked has ended. */
export type Outcome =
  /** The service has carried it out. */
  | "done"
  /** Nobody knows whether it was carried out. */
  | "unknown"
  /** The session has ended, and the user was told. */
  | "signedOut"
  | "lowBalance"
  | "wrongPin"
  | "refused";

/** Reads the service's reply; the services tell these refusals apart by their words alone. */
export function outcomeOf(reply?: ApiEnvelope): Outcome {
  if (!reply) return "unknown";
  if (reply.status === "success") return "done";
  const message = String(reply.error_message ?? "").toLowerCase();
  if (reply.status_code === 401 || reply.status_code === 406 || message.includes("session")) return "signedOut";
  if (message.includes("tidak mencukupi")) return "lowBalance";
  return message.includes("tidak valid") ? "wrongPin" : "refused";
}

/** What the pad and the payment sheet hand to their caller, whose request calls it once it has ended. */
export interface PaymentCallback {
  /** Without a reply the outcome is unknown. */
  onSettled: (reply?: ApiEnvelope) => void;
}
