import type { Animated } from "react-native";
import { SCREEN_WIDTH } from "../../core/screen";

/** A value that changes while page `index` comes and goes: before it, on it, after it. */
export const aroundPage = (offset: Animated.Value, index: number, outputRange: [number, number, number]) =>
  offset.interpolate({
    inputRange: [index - 1, index, index + 1].map((page) => page * SCREEN_WIDTH),
    outputRange,
    extrapolate: "clamp",
  });

/** Blends from each page's colour to the next one's. */
export const colorsAlong = (offset: Animated.Value, outputRange: string[]) =>
  offset.interpolate({
    inputRange: outputRange.map((_, page) => page * SCREEN_WIDTH),
    outputRange,
    extrapolate: "clamp",
  });
