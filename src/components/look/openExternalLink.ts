import { Linking } from "react-native";
import { linkHosts } from "../../settings/environment";

/**
 * Decides whether a web view may load an address. Addresses of the development API are given to the phone instead,
 * which opens them in the application's own screens or in the browser.
 */
export function openExternalLink(url: string): boolean {
  const [developmentApi] = linkHosts;
  if (!developmentApi || !url.includes(developmentApi)) return true;
  Linking.openURL(url).catch(() => {});
  return false;
}
