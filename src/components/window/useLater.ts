import { useEffect, useState } from "react";
import { Platform } from "react-native";

const DELAY = Platform.OS === "ios" ? 200 : 0;

/** Follows the caller's wish a moment later: a caller may close one window and open the next in the same breath. */
export function useLater(wanted: boolean): boolean {
  const [visible, setVisible] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setVisible(wanted), DELAY);
    return () => clearTimeout(timer);
  }, [wanted]);
  return visible;
}
