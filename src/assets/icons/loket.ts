/*
 * Draws twelve tiles for the payment counter, which share a few builders for objects that recur or
 * need some arithmetic. `featureIcon` supplies the ground and hands each callback the tones made
 * from the caller's colours, with green and gold as fallbacks. Shapes are listed from back to
 * front, so a mark such as a tick has to follow the object it lies on. The closing `satisfies`
 * checks that each entry is a component that takes `DrawingProps`, yet keeps the exact keys in the
 * type.
 */
import type { ComponentType } from "react";
import type { DrawingProps } from "../drawing";
import { limb } from "../figures";
import { palette, type Tone, tones } from "../palette";
import { disc, poly, type Shape } from "../shapes";
import { ball, block, coin, lines, tick } from "../solids";
import { featureIcon, type Tones } from "./feature";

/**
 * The screen spans 28 to 45 across and 18 to 52 down, and what a tile adds to it has to fit in
 * there. The fourth signal bar of `pulsa`, for instance, ends at 30 + 10.8 + 2.6 = 43.4.
 */
const handset = (tone: Tone): Shape[] => [
  ...block([25, 11, 23, 51], tone, 5, 6),
  { d: "M28 18L45 18L45 52L28 52Z", fill: palette.white },
  { d: disc(36.5, 57, 2), fill: palette.white },
];

/**
 * The four lines start at y 19 in steps of 7, so the last is at 40 and stays clear of the plate
 * that `samsat` lays over the sheet from 44.
 */
const paper = (main: Tone): Shape[] => [
  ...block([17, 12, 34, 48], tones.white, 2, 8),
  ...lines(22, 19, [18, 12, 20, 14], main[0], 7, 2.6),
];

/**
 * The six corners are symmetric under a half turn about x, y, and `size` is half the height: with
 * y 32 and size 11 the bolt runs from 21 to 43.
 */
const bolt = (x: number, y: number, size: number, fill: string): Shape => ({
  d: poly(
    [x + size * 0.15, y - size],
    [x - size * 0.55, y + size * 0.15],
    [x - size * 0.05, y + size * 0.15],
    [x - size * 0.15, y + size],
    [x + size * 0.55, y - size * 0.15],
    [x + size * 0.05, y - size * 0.15],
  ),
  fill,
});

/**
 * `size` is half the height, so y 53 and size 8 give a tip at 45 and a bottom at 61. The sides
 * stay within `size` of x, since a curve never leaves the hull of its control points.
 */
const drop = (x: number, y: number, size: number, fill: string): Shape => ({
  d: `M${x} ${y - size}C${x + size} ${y} ${x + size * 0.8} ${y + size} ${x} ${y + size}C${x - size * 0.8} ${y + size} ${x - size} ${y} ${x} ${y - size}Z`,
  fill,
});

/**
 * The stripe lies 6 to 11 below the top edge. In `emoney` the front card starts 10 lower than the
 * back one, so 4 of the 5 units of the back stripe still show above it.
 */
const card = ([x, y]: [x: number, y: number], tone: Tone): Shape[] => [
  ...block([x, y, 42, 27], tone, 4, 10),
  { d: `M${x} ${y + 6}L${x + 42} ${y + 6}L${x + 42} ${y + 11}L${x} ${y + 11}Z`, fill: palette.slate },
];

/**
 * The roof overhangs the walls by 6 on both sides and ends 2 below their top, which leaves no gap.
 * The darker triangle covers part of its right slope.
 */
const house = ({ main, accent }: Tones): Shape[] => [
  ...block([18, 33, 37, 26], tones.white, 1, 10),
  { d: poly([12, 35], [36.5, 14], [61, 35]), fill: main[0] },
  { d: poly([36.5, 14], [61, 35], [46, 35]), fill: main[1] },
  { d: "M32 59L32 44L42 44L42 59Z", fill: accent[0] },
];

/** The counter's tiles, by what is bought or paid there. */
export const LoketIcons = {
  pulsa: featureIcon(({ main, accent }) => [
    ...handset(main),
    ...[0, 1, 2, 3].map((bar) => ({ d: `M${30 + bar * 3.6} 44h2.6v-${5 + bar * 5}h-2.6Z`, fill: accent[0] })),
  ]),
  pascabayar: featureIcon(({ main, accent }) => [
    ...handset(main),
    ...lines(31, 24, [11, 8, 11], main[0], 6, 2.4),
    ...ball(50, 50, 10, accent),
    tick(50, 50, 10, palette.white),
  ]),
  listrik: featureIcon(({ main, accent }) => [
    ...ball(36.65, 32, 17, accent),
    ...block([29, 47, 15, 12], main, 3, 5),
    bolt(36.65, 32, 11, palette.white),
  ]),
  ewallet: featureIcon(({ main }) => [
    ...block([13, 26, 46, 32], main, 5, 12),
    ...block([43, 36, 18, 12], tones.gold, 4, 6),
    { d: disc(49, 42, 2.2), fill: palette.white },
    ...coin(28, 22, 8),
  ]),
  telkom: featureIcon(({ main, accent }) => [
    ...block([17, 34, 39, 25], main, 5, 12),
    { d: "M12 27C12 15 61 15 61 27L61 33L49 33L49 27L24 27L24 33L12 33Z", fill: main[1] },
    { d: disc(36.5, 46, 8.5), fill: palette.white },
    { d: disc(36.5, 46, 3.4), fill: accent[0] },
  ]),
  asuransi: featureIcon(({ main }) => [
    { d: "M36.65 11L58 19L58 36C58 49 48 58 36.65 62C25 58 15.3 49 15.3 36L15.3 19Z", fill: main[0] },
    { d: "M36.65 11L58 19L58 36C58 49 48 58 36.65 62Z", fill: main[1] },
    { d: limb(36.65, 26, 36.65, 46, 6) + limb(26.65, 36, 46.65, 36, 6), fill: palette.white },
  ]),
  internet: featureIcon(({ main, accent }) => [
    ...[24, 16, 8].map((r, ring) => ({
      d: `M${36.65 - r} 40A${r} ${r} 0 0 1 ${36.65 + r} 40L${36.65 + r - 4.5} 40A${r - 4.5} ${r - 4.5} 0 0 0 ${36.65 - r + 4.5} 40Z`,
      fill: main[ring % 2],
    })),
    ...block([17, 45, 39, 12], accent, 4, 12),
    ...[24, 31].map((x) => ({ d: disc(x, 51, 2), fill: palette.white })),
  ]),
  emoney: featureIcon(({ main, accent }) => [
    ...card([11, 20], accent),
    ...card([20, 30], main),
    { d: "M25 45h9v6h-9Z", fill: palette.gold },
  ]),
  pdam: featureIcon(({ main }) => [
    { d: "M12 24L38 24C50 24 54 30 54 42L43 42C43 37 41 35 37 35L12 35Z", fill: main[0] },
    { d: "M24 15L40 15L40 19L34 19L34 24L30 24L30 19L24 19Z", fill: main[1] },
    drop(48.5, 53, 8, palette.blue),
  ]),
  finance: featureIcon(({ main, accent }) => [
    { d: "M14 42L19 29Q20 26 23 26L48 26Q51 26 53 29L59 42L59 54L14 54Z", fill: main[0] },
    { d: "M24 30L47 30L51 41L20 41Z", fill: palette.sky },
    ...[24, 49].flatMap((x) => ball(x, 54, 6, tones.slate)),
    ...ball(56, 21, 9, accent),
    tick(56, 21, 9, palette.white),
  ]),
  pbb: featureIcon((tones) => house(tones)),
  samsat: featureIcon(({ main, accent }) => [
    ...paper(main),
    ...block([28, 44, 34, 14], tones.slate, 3, 8),
    ...lines(33, 49.6, [24], palette.white, 0, 3.4),
    { d: disc(45, 36, 4), fill: accent[0] },
  ]),
} satisfies Record<string, ComponentType<DrawingProps>>;
