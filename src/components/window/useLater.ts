import { useEffect, useState } from "react";
import { Platform } from "react-native";

const DELAY = Platform.OS === "ios" ? 200 : 0;

/**
 * Follows the caller's wish for a window. It opens a moment later: a caller may close one and open the next in the same
 * breath. It closes at once: on its way out it takes no second tap.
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
