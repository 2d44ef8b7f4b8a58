import { isReplaced } from "../device/scripts";
import { showToast } from "./messages";

/**
 * Tells that something didn't open whose code loads when it is first used, such as a file picker. If the code is missing
 * because the browser's tab is older than the last release, the user learns that instead of `text`.
 */
export function tellUnopened(text = ""): void {
  const reason = isReplaced() ? "Aplikasi sudah diperbarui. Simpan isian Anda, lalu muat ulang halaman ini." : text;
  if (reason) showToast(reason, { colorVariant: "danger" });
}
