import { useEffect } from "react";
import { AccessibilityInfo, Platform } from "react-native";

/** Has the screen reader of iOS read a text that appears by itself. On other systems live regions do so. */
export function useAnnouncement(text: string): void {
  useEffect(() => {
    if (Platform.OS === "ios") AccessibilityInfo.announceForAccessibility(text);
  }, [text]);
}
