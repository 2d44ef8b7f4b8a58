import { showFailure, showToast } from "../../../core/messages";
import type { Call } from "../../../core/request";
import { isDemoPayment, pay, showInputPin } from "../../wallet";
import { LOAN_READS } from "./requests";

interface Sending {
  /** Names the request in a message to a user who is on another screen by the end. */
  name: string;
  success: string;
  /** Leaves the screen. Only called if the user is still there. */
  leave: () => void;
}

/** Asks for the PIN, then sends a request about a loan. Without a reply, the user is asked to check their loans. */
export function sendWithPin(call: (pin: string) => Call, { name, success, leave }: Sending): void {
  if (isDemoPayment()) return;
  const options = {
    name,
    history: "pengajuan Anda",
    refreshes: LOAN_READS,
    show: () => {
      leave();
      setTimeout(() => showToast(success), 1000);
    },
    unknown: () => {
      leave();
      showFailure("Belum ada jawaban. Periksa pengajuan Anda sebelum mengulanginya.");
    },
  };
  showInputPin((pin, callback) => pay({ ...call(pin), pays: null }, options, callback));
}
