import { useEffect, useState } from "react";
import { Platform } from "react-native";

const DELAY = Platform.OS === "ios" ? 200 : 0;

/**
 * Whether a window is open. It opens a moment after the caller wants it, since the caller may have closed another one
 * just before. It closes at once, so that it takes no second tap.
 */
export function useLater(wanted: boolean): boolean {
  const [ready, setReady] = useState(false);
  useEffect(() => {
    if (!wanted) return setReady(false);
    const timer = setTimeout(() => setReady(true), DELAY);
    return () => clearTimeout(timer);
  }, [wanted]);
  return wanted && ready;
}
