import { Linking } from "react-native";
import { linkHosts } from "../../settings/environment";

/** Whether a page may load inside the application. Those of the development API belong to the device, which hands some back. */
export function openExternalLink(url: string): boolean {
  if (!url.includes(linkHosts[0])) return true;
  Linking.openURL(url).catch(() => {});
  return false;
}
