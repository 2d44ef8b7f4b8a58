import { expo } from "../../app.json";

const key = "device_id";

/** Browsers make no UUIDs on an address without https, such as a developer's machine has for a phone. */
const newId = () => Array.from(crypto.getRandomValues(new Uint32Array(4)), (part) => part.toString(16)).join("-");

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
  device.id = localStorage.getItem(key) ?? newId();
  localStorage.setItem(key, device.id);
}
