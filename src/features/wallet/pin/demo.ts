import { showToast } from "../../../core/messages";
import { store } from "../../../core/store";

/** Whether the user is in demo mode, where nobody can pay. Then it also tells the user so. */
export function isDemoPayment(): boolean {
  const demo = store.getState().api.mode === "dev";
  if (demo) showToast("Tidak diperkenankan melakukan transaksi dengan akun demo.");
  return demo;
}
