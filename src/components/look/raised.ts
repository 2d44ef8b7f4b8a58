import type { ViewStyle } from "react-native";

/** The soft shadow under what lies on the page. */
export const raised = (elevation: number): ViewStyle => ({
  elevation,
  shadowColor: "#000",
  shadowOffset: { width: 0, height: 1 },
  shadowOpacity: 0.22,
  shadowRadius: 2.22,
});
