import { Linking } from "react-native";
import { linked } from "../../settings/environment";

/**
 * Decides whether a web view may load an address. Addresses of the development API are given to the phone instead,
 * which opens them in the application's own screens or in the browser.
 */
export function openExternalLink(url: string): boolean {
  if (!linked.developmentApi || !url.includes(linked.developmentApi)) return true;
  Linking.openURL(url).catch(() => {});
  return false;
}
