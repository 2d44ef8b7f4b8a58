import { showFailure, showToast } from "../../../core/messages";
import type { Call } from "../../../core/request";
import { useThere } from "../../../core/useThere";
import { isDemoPayment, pay, showInputPin } from "../../wallet";
import { LOAN_READS } from "./requests";

/**
 * Sends something about a loan with the user's PIN, and leaves the screen if the user hasn't. Without an answer, the loans
 * tell whether it has arrived.
 */
export function useSendWithPin() {
  const there = useThere();
  return (call: (pin: string) => Call, success: string, leave: () => void): void => {
    if (isDemoPayment()) return;
    const end = (tell: () => void) => () => {
      if (there.current) leave();
      tell();
    };
    const options = {
      refreshes: LOAN_READS,
      done: end(() => setTimeout(() => showToast(success), 1000)),
      unknown: end(() => showFailure("Belum ada jawaban. Periksa pengajuan Anda sebelum mengulanginya.")),
    };
    showInputPin((pin, callback) => pay(call(pin), options, callback));
  };
}
