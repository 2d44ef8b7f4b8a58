import { device } from "../device/info";
import { scriptUpdates } from "../device/scriptUpdates";

/** Under this key the phone remembers the version whose news were last seen. */
export const ASYNC_STORAGE_KEY = "appVersion";

/** The installed version and, as its fourth part, the number of the script that the phone has downloaded since. */
const version = `${device.version}.${scriptUpdates.label.replace(/^v/, "") || 0}`;

export const useAppVersion = (): string => version;

const partsOf = (text: string) => text.split(".").map((part) => Number.parseInt(part, 10) || 0);

/** Whether the candidate is above the stored version; only as many parts as the candidate has are compared. */
export function isNewerVersion(stored: string, candidate: string): boolean {
  const known = partsOf(stored);
  const candidates = partsOf(candidate);
  const first = candidates.findIndex((part, index) => part !== (known[index] ?? 0));
  return first >= 0 && (candidates[first] ?? 0) > (known[first] ?? 0);
}
