import type { ViewStyle } from "react-native";

/** A soft shadow, which makes a view look as if it lay above the page. */
export const raised = (elevation: number): ViewStyle => ({
  elevation,
  shadowColor: "#000",
  shadowOffset: { width: 0, height: 1 },
  shadowOpacity: 0.22,
  shadowRadius: 2.22,
});
