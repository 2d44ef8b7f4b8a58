import { expo } from "../../app.json";

const key = "device_id";

/** The browser counts as an Android phone; its id lasts as long as its storage. */
export const device = {
  id: "",
  platform: "android" as "android" | "ios",
  brand: "browser",
  model: "browser",
  name: "",
  applicationId: expo.android.package,
  version: expo.version,
};

export async function loadDevice(): Promise<void> {
  device.id = localStorage.getItem(key) ?? crypto.randomUUID();
  localStorage.setItem(key, device.id);
}
