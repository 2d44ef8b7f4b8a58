import { AppState } from "react-native";

/** Whoever comes back finds nothing older than this, in milliseconds: neither what was read nor where they are. */
export const FRESH = 10 * 60_000;

/** Calls back whenever the application comes to the front again. */
export function onComeBack(act: () => void): () => void {
  const listener = AppState.addEventListener("change", (state) => state === "active" && act());
  return () => listener?.remove();
}
