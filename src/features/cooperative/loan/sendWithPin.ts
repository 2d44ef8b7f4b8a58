import { showFailure, showToast } from "../../../core/messages";
import type { Call } from "../../../core/request";
import { isDemoPayment, pay, showInputPin } from "../../wallet";
import { LOAN_READS } from "./requests";

interface Sending {
  /** What is sent, for a message that finds the user elsewhere. */
  name: string;
  success: string;
  /** Out of the screen, if it is still in front. */
  leave: () => void;
}

/** Sends something about a loan with the user's PIN. Without an answer, the loans tell whether it has arrived. */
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
