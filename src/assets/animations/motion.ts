import type { Point } from "./path";

export interface Key<T = number[]> {
  t: number;
  s: T;
  i?: { x: number[]; y: number[] };
  o?: { x: number[]; y: number[] };
  h?: 1;
}
/** A value that changes over time. */
export interface Motion {
  a: 1;
  k: Key[];
}
export type Value = number | Point | Motion;
type Frame<T = number | Point> = [frame: number, value: T];
type Way = Pick<Key, "i" | "o" | "h">;

/** Each move begins and ends slowly. */
const SOFT: Way = { o: { x: [0.4], y: [0] }, i: { x: [0.6], y: [1] } };

export const keyed = <T>(frames: Frame<T>[], way = SOFT): Key<T>[] =>
  frames.map(([t, s], index) => ({ t, s, ...(index < frames.length - 1 && way) }));
const motion = (frames: Frame[], way?: Way): Motion => ({
  a: 1,
  k: keyed(
    frames.map(([t, value]) => [t, [value].flat()]),
    way,
  ),
});

export const keys = (...frames: Frame[]) => motion(frames);
/** Moves at one speed. */
export const steady = (...frames: Frame[]) => motion(frames, { o: { x: [0], y: [0] }, i: { x: [1], y: [1] } });
/** Arrives fast, passes its goal a little and settles. */
export const spring = (...frames: Frame[]) => motion(frames, { o: { x: [0.3], y: [0.6] }, i: { x: [0.5], y: [1.3] } });
/** Jumps from value to value. */
export const steps = (...frames: Frame[]) => motion(frames, { h: 1 });
/** Goes from one value to another and back, as often as `times` says. */
export const swing = (length: number, from: Frame[1], to: Frame[1], times = 1) =>
  keys(...Array.from({ length: 2 * times + 1 }, (_, n): Frame => [(n * length) / (2 * times), n % 2 ? to : from]));

export const round = (value: number) => Math.round(value * 1000) / 1000;

/** A value in Lottie's form. `change` converts it to Lottie's units. */
export function property(value: Value, change: (parts: number[]) => number[] = (parts) => parts) {
  if (typeof value === "object" && "k" in value)
    return { a: 1, k: value.k.map((key) => ({ ...key, s: change(key.s).map(round) })) };
  const parts = change([value].flat()).map(round);
  return { a: 0, k: parts.length > 1 ? parts : parts[0] };
}
export const percent = (value: Value) => property(value, (parts) => parts.map((part) => part * 100));
