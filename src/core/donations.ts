import { device } from "../device/info";
import { showToast } from "./messages";

/** Donations are not offered on iOS. Tells the user so, unless asked not to. */
export function isFeatureHided(showMessage = true): boolean {
  const hidden = device.platform === "ios";
  if (hidden && showMessage)
    showToast("Fitur ini hanya tersedia untuk Android.", { colorVariant: "danger", position: "top" });
  return hidden;
}
