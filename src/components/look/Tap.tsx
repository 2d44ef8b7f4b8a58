import type { ReactNode } from "react";
import { Pressable, type PressableProps, type StyleProp, type ViewStyle } from "react-native";

interface TapProps extends Omit<PressableProps, "style" | "children"> {
  children: ReactNode;
  /** Read out by screen readers. Needed if the content has no text. */
  label?: string;
  /** The opacity while the user presses. */
  dim?: number;
  /** The colour of Android's ripple effect. */
  ripple?: string;
  style?: StyleProp<ViewStyle>;
}

/** Makes its content a button. */
export const Tap = ({ label, dim = 0.7, ripple, style, ...props }: TapProps) => (
  <Pressable
    accessibilityRole="button"
    accessibilityLabel={label}
    android_ripple={ripple ? { color: ripple } : undefined}
    style={({ pressed }) => [style, pressed && { opacity: dim }]}
    {...props}
  />
);
