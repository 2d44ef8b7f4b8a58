import type { Animated } from "react-native";

/** How far a row of pages is scrolled, counted in pages: 0 on the first page, 1 on the second. */
export type Pages = Animated.AnimatedInterpolation<number>;

/**
 * A value that changes while the user scrolls. Its three outputs are for the page before `index`, for that page and for
 * the page after it.
 */
export const aroundPage = (pages: Pages, index: number, outputRange: [number, number, number]) =>
  pages.interpolate({ inputRange: [index - 1, index, index + 1], outputRange, extrapolate: "clamp" });

/** A colour that blends from each page's colour into the next page's while the user scrolls. */
export const colorsAlong = (pages: Pages, outputRange: string[]) =>
  pages.interpolate({ inputRange: outputRange.map((_, page) => page), outputRange, extrapolate: "clamp" });
