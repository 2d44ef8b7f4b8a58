import { showAlert, showToast } from "../../../core/messages";
import { store } from "../../../core/store";
import { onNotLogined } from "../../../core/user";
import type { PaymentCallback } from "./outcome";

export interface PinOptions {
  /** The caller reports no outcome: the pad closes with the PIN. */
  callbackNotUsed?: boolean;
  /** The user has left through the closing sign, or doesn't want to reset a PIN that was refused three times. */
  onCancel?: () => void;
  /** The pad has gone without a success, for whatever reason, or couldn't open. */
  onClosed?: () => void;
}

/** Sends the request with the PIN, and reports how it ended. */
export type Submit = (pin: string, callback: PaymentCallback) => void;

let opened = 0;

/** Asks for the user's PIN over any screen, and answers to what the service says of it. */
export async function showInputPin(onSubmit: Submit, options: PinOptions = {}): Promise<void> {
  if (!store.getState().main.user) {
    onNotLogined({ canBack: true });
    options.onClosed?.();
    return;
  }
  try {
    const { default: PinSheet } = await import("./PinSheet");
    showAlert({
      alertType: "custom",
      // A pad of its own for each question, with nothing left of the last one.
      customAlert: <PinSheet key={++opened} onSubmit={onSubmit} {...options} />,
      animationIn: "slideInUp",
      animationOut: "slideOutDown",
    });
  } catch {
    showToast("Halaman tidak dapat dimuat. Harap periksa jaringan internet Anda.", { colorVariant: "danger" });
    options.onClosed?.();
  }
}
