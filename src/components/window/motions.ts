import type { Animated } from "react-native";

interface Size {
  width: number;
  height: number;
}

/** The style of a window while it opens: hidden at `progress` 0, in its place at 1. To close, it runs backwards. */
type Motion = (progress: Animated.Value, size: Size) => Animated.WithAnimatedObject<object>;

const fade: Motion = (progress) => ({ opacity: progress });

const bounce: Motion = (progress) => ({
  opacity: progress.interpolate({ inputRange: [0, 0.4, 1], outputRange: [0, 1, 1] }),
  transform: [{ scale: progress.interpolate({ inputRange: [0, 0.5, 0.8, 1], outputRange: [0.4, 1.06, 0.97, 1] }) }],
});

const from =
  (edge: "translateX" | "translateY", side: keyof Size): Motion =>
  (progress, size) => ({
    transform: [{ [edge]: progress.interpolate({ inputRange: [0, 1], outputRange: [size[side], 0] }) }],
  });

const bottom = from("translateY", "height");
const right = from("translateX", "width");

const motions = {
  bounceIn: bounce,
  fadeIn: fade,
  fadeOut: fade,
  slideInUp: bottom,
  slideOutDown: bottom,
  slideInRight: right,
  slideOutRight: right,
};

export type MotionName = keyof typeof motions;

export const motionStyle = (name: string, progress: Animated.Value, size: Size) =>
  (name in motions ? motions[name as MotionName] : fade)(progress, size);
