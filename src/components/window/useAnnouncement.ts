import { useEffect } from "react";
import { AccessibilityInfo, Platform } from "react-native";

/** iOS has no live regions: a text that appears by itself is read to its screen reader. */
export function useAnnouncement(text: string): void {
  useEffect(() => {
    if (Platform.OS === "ios") AccessibilityInfo.announceForAccessibility(text);
  }, [text]);
}
