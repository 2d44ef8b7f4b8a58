import { device } from "../device/info";
import { showToast } from "./messages";

/** Whether donations are hidden, as they are on iOS. Also tells the user so, unless `showMessage` is false. */
export function isFeatureHided(showMessage = true): boolean {
  const hidden = device.platform === "ios";
  if (hidden && showMessage)
    showToast("Fitur ini hanya tersedia untuk Android.", { colorVariant: "danger", position: "top" });
  return hidden;
}
