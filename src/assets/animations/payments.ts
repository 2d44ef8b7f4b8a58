/*
 * Builds three payment scenes, each a stack of layers listed from back to front and timed by keys
 * on a shared frame count. Coins fall between the back and the front of a wallet, a bill shrinks
 * into a phone, and a card meets a terminal before waves and a tick show. The loops depend on
 * hidden resets: the bill jumps back between frames 84 and 85, while its opacity is zero. Moving
 * one step means moving those that answer it, such as the "paid" badge, which starts at 42 because
 * the bill arrives at 40.
 */
import { palette, tones } from "../palette";
import { box, disc } from "../shapes";
import { ball, block } from "../solids";
import { animation, shapes } from "./lottie";
import { keys, spring, steady } from "./motion";
import { bar, coin, halo, phone, shadow, sheet, stroke, tick, twinkles } from "./scenery";

/**
 * Each start is tied by hand to the wallet's `scale` keys. A coin vanishes 34 frames after its
 * start, at 34, 54 and 74, and the wallet is squashed most one frame later, at 35, 55 and 75. By
 * then the coin's centre is at 70 + 170 = 240, so with radius 24 it lies behind the wallet's
 * front, which begins at 212. The x values also name the layers, so they have to differ.
 */
const drops: [x: number, start: number][] = [
  [168, 0],
  [226, 20],
  [196, 40],
];
/** Pocket money drops into the wallet. */
export const ws2 = animation(
  { nm: "pocket money", op: 90 },
  halo(),
  shapes("shadow", [shadow(200, 324, 220)]),
  shapes("wallet inside", [
    ...block([110, 202, 180, 80], tones.wood, 16, 164),
    { d: box(124, 182, 120, 50, 6), fill: palette.greenLight },
    { d: box(150, 172, 120, 60, 6), fill: palette.leaf },
  ]),
  drops.map(([x, start]) =>
    shapes(`coin ${x}`, coin(x, 70, 24), {
      shift: keys([start, [0, -20]], [start + 8, [0, 0]], [start + 34, [0, 170]]),
      opacity: steady([start, 0], [start + 6, 1], [start + 33, 1], [start + 34, 0]),
    }),
  ),
  shapes(
    "wallet",
    [
      ...block([92, 212, 216, 110], tones.wood, 18, 60),
      { d: box(240, 246, 80, 42, 20), fill: palette.woodDark },
      { d: disc(262, 267, 9), fill: palette.gold },
    ],
    {
      anchor: [200, 320],
      scale: keys(
        [30, 1],
        [35, [1.03, 0.96]],
        [42, 1],
        [50, 1],
        [55, [1.03, 0.96]],
        [62, 1],
        [70, 1],
        [75, [1.03, 0.96]],
        [84, 1],
      ),
    },
  ),
);

/** A bill goes into the phone, and is paid. */
export const ws4 = animation(
  { nm: "bills", op: 105 },
  halo(),
  shapes("shadow", [shadow(262, 336, 150)]),
  shapes("phone", phone(196, 82, 132, 252)),
  shapes(
    "bill",
    [
      ...sheet(78, 118, 128, 172, 26),
      ...ball(112, 156, 16, tones.gold),
      bar(138, 150, 44, palette.slate, 9),
      ...[190, 210, 230].flatMap((y) => [bar(96, y, 56, palette.paperDark, 8), bar(166, y, 24, palette.paperDark, 8)]),
      bar(96, 258, 92, palette.red, 14),
    ],
    {
      anchor: [142, 204],
      shift: keys([12, [0, 0]], [40, [118, 0]], [84, [118, 0]], [85, [0, 0]]),
      scale: keys([12, 1], [40, 0.72], [84, 0.72], [85, 1]),
      opacity: keys([0, 1], [76, 1], [84, 0], [88, 0], [104, 1]),
    },
  ),
  shapes("paid", [...ball(306, 262, 36, tones.green), tick(306, 262, 42, palette.white)], {
    anchor: [306, 262],
    scale: spring([42, 0], [52, 1.15], [60, 1], [78, 1], [86, 0]),
  }),
  twinkles(105, palette.gold, [94, 92], [346, 128], [88, 314]),
);

/** A card pays by touch. */
export const ws5 = animation(
  { nm: "cashless", op: 90 },
  halo(),
  shapes("shadow", [shadow(226, 334, 170)]),
  shapes("terminal", [
    ...block([164, 142, 126, 190], tones.slate, 16, 30),
    { d: box(178, 158, 98, 54, 6), fill: palette.sky },
    ...Array.from({ length: 9 }, (_, index) => ({
      d: box(182 + (index % 3) * 32, 228 + Math.floor(index / 3) * 28, 26, 18, 5),
      fill: [
        palette.lavender,
        palette.lavender,
        palette.lavender,
        palette.lavender,
        palette.lavender,
        palette.lavender,
        palette.red,
        palette.gold,
        palette.greenLight,
      ][index],
    })),
  ]),
  shapes("paid", [tick(227, 185, 34, palette.green, keys([34, 0], [46, 1]))], {
    opacity: keys([34, 1], [78, 1], [86, 0]),
  }),
  [0, 1, 2].map((index) =>
    shapes(
      `wave ${index}`,
      [
        stroke(
          `M${306 + index * 14} ${168 - index * 9}Q${318 + index * 18} 185 ${306 + index * 14} ${202 + index * 9}`,
          palette.green,
          7,
        ),
      ],
      {
        opacity: keys([24 + index * 5, 0], [30 + index * 5, 1], [52 + index * 3, 1], [60 + index * 3, 0]),
      },
    ),
  ),
  shapes(
    "card",
    [
      ...block([70, 54, 128, 80], tones.gold, 12, 28),
      { d: box(84, 76, 24, 18, 4), fill: palette.white },
      bar(84, 108, 66, palette.white, 8),
    ],
    {
      anchor: [134, 94],
      shift: keys([2, [0, 0]], [24, [56, 26]], [54, [56, 26]], [80, [0, 0]]),
      rotation: keys([2, -14], [24, 0], [54, 0], [80, -14]),
    },
  ),
);
