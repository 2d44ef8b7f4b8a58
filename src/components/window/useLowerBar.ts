import { Platform } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { useKeyboardHeight } from "../look/useKeyboardHeight";

/** How much room a window leaves for the phone's lower bar. On Android an open keyboard covers the bar. */
export function useLowerBar(): number {
  const { bottom } = useSafeAreaInsets();
  const covered = useKeyboardHeight() > 0 && Platform.OS === "android";
  return covered ? 0 : bottom;
}
