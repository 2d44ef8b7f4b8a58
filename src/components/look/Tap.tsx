import type { ReactNode } from "react";
import { Pressable, type PressableProps, type StyleProp, type ViewStyle } from "react-native";

interface TapProps extends Omit<PressableProps, "style" | "children"> {
  children: ReactNode;
  /** For screen readers, where the content has no text of its own. */
  label?: string;
  /** Opacity while pressed. */
  dim?: number;
  /** Colour of Android's press ripple. */
  ripple?: string;
  style?: StyleProp<ViewStyle>;
}

/** Anything that can be pressed. */
export const Tap = ({ label, dim = 0.7, ripple, style, ...props }: TapProps) => (
  <Pressable
    accessibilityRole="button"
    accessibilityLabel={label}
    android_ripple={ripple ? { color: ripple } : undefined}
    style={({ pressed }) => [style, pressed && { opacity: dim }]}
    {...props}
  />
);
