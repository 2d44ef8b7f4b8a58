import type { ReactNode } from "react";
import { Pressable, type PressableProps, type StyleProp, type ViewStyle } from "react-native";
import { useOnPress } from "./useOnPress";

interface TapProps extends Omit<PressableProps, "style" | "children"> {
  children: ReactNode;
  /** Read out by screen readers. Needed if the content has no text. */
  label?: string;
  /**
   * For a button that looks the same while its meaning changes, such as "Selanjutnya" below a form of several pages: the
   * number of the page. Then a double tap turns only one page.
   */
  state?: number;
  /** The opacity while the user presses. */
  dim?: number;
  /** The colour of Android's ripple effect. */
  ripple?: string;
  style?: StyleProp<ViewStyle>;
}

/** Makes its content a button. */
export function Tap(all: TapProps) {
  const { label, state: _, dim = 0.7, ripple, style, ...props } = all;
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={label}
      android_ripple={ripple ? { color: ripple } : undefined}
      style={({ pressed }) => [style, pressed && { opacity: dim }]}
      {...props}
      onPress={useOnPress(props.onPress, all)}
    />
  );
}
