import type { ReactNode } from "react";
import { Pressable, type PressableProps, type StyleProp, type ViewStyle } from "react-native";
import { firstTap } from "./firstTap";

interface TapProps extends Omit<PressableProps, "style" | "children"> {
  children: ReactNode;
  /** Read out by screen readers. Needed if the content has no text. */
  label?: string;
  /** For a button that people tap several times in quick succession, such as "+" or a digit: each tap counts. */
  repeats?: boolean;
  /** The opacity while the user presses. */
  dim?: number;
  /** The colour of Android's ripple effect. */
  ripple?: string;
  style?: StyleProp<ViewStyle>;
}

/** Makes its content a button. */
export const Tap = ({ label, repeats, dim = 0.7, ripple, style, onPress, ...props }: TapProps) => (
  <Pressable
    accessibilityRole="button"
    accessibilityLabel={label}
    android_ripple={ripple ? { color: ripple } : undefined}
    style={({ pressed }) => [style, pressed && { opacity: dim }]}
    onPress={firstTap(onPress, repeats)}
    {...props}
  />
);
