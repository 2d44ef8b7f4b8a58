import { showFailure, showToast } from "../../../core/messages";
import type { Call } from "../../../core/request";
import { isDemoPayment, pay, showInputPin } from "../../wallet";
import { LOAN_READS } from "./requests";

/** Sends something about a loan with the user's PIN. Without an answer, the loans tell whether it has arrived. */
export function sendWithPin(call: (pin: string) => Call, success: string, leave: () => void): void {
  if (isDemoPayment()) return;
  const options = {
    refreshes: LOAN_READS,
    done: () => {
      leave();
      setTimeout(() => showToast(success), 1000);
    },
    unknown: () => {
      leave();
      showFailure("Belum ada jawaban. Periksa pengajuan Anda sebelum mengulanginya.");
    },
  };
  showInputPin((pin, callback) => pay(call(pin), options, callback));
}
