import { isReplaced } from "../device/scripts";
import { scriptUpdates } from "../device/scriptUpdates";
import { showFloatingToast, showToast } from "./messages";

/**
 * Tells that something didn't open whose code loads when it is first used, such as a file picker. If the code is missing
 * because the browser's tab is older than the last release, the user learns that instead of `text`.
 */
export function tellUnopened(text = ""): void {
  if (isReplaced())
    showFloatingToast({
      type: "warning",
      text1: "Aplikasi sudah diperbarui.",
      text2: "Simpan dahulu isian Anda.",
      props: { customButton: { title: "Muat Versi Baru", onPress: scriptUpdates.restart } },
    });
  else if (text) showToast(text, { colorVariant: "danger" });
}
