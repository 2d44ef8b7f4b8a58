import type { Animated } from "react-native";

/** How far a row of pages is scrolled: 1 on the second one. */
export type Pages = Animated.AnimatedInterpolation<number>;

/** A value that changes while page `index` comes and goes: before it, on it, after it. */
export const aroundPage = (pages: Pages, index: number, outputRange: [number, number, number]) =>
  pages.interpolate({ inputRange: [index - 1, index, index + 1], outputRange, extrapolate: "clamp" });

/** Blends from each page's colour to the next one's. */
export const colorsAlong = (pages: Pages, outputRange: string[]) =>
  pages.interpolate({ inputRange: outputRange.map((_, page) => page), outputRange, extrapolate: "clamp" });
