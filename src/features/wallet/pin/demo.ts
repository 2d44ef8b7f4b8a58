import { showToast } from "../../../core/messages";
import { store } from "../../../core/store";

/** Nobody pays with the demo account. Tells the user so. */
export function isDemoPayment(): boolean {
  const demo = store.getState().api.mode === "dev";
  if (demo) showToast("Tidak diperkenankan melakukan transaksi dengan akun demo.");
  return demo;
}
