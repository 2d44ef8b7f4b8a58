import { limb } from "../src/assets/figures";
import { cloud, paper, slab, sparkle } from "../src/assets/illustrations/things";
import { palette, tones } from "../src/assets/palette";
import { disc, poly, type Shape } from "../src/assets/shapes";
import { ball } from "../src/assets/solids";
import type { Pictures } from "./picture";

/** The background of all pictures that stand for an empty list. */
const scene: Shape[] = [
  { d: disc(60, 58, 50), fill: palette.sky },
  ...cloud(26, 34, 26),
  ...cloud(98, 46, 22),
  { d: disc(60, 110, 40, 4), fill: palette.paperDark },
  sparkle(98, 22, 5),
  sparkle(16, 66, 4),
];

const eyes = (x: number, y: number): Shape[] => [
  ...[-6, 6].map((side) => ({ d: disc(x + side, y, 2), fill: palette.slateDark })),
  {
    d: `M${x - 4} ${y + 9}Q${x} ${y + 4} ${x + 4} ${y + 9}Q${x} ${y + 6.5} ${x - 4} ${y + 9}Z`,
    fill: palette.slateDark,
  },
];

const search: Shape[] = [
  ...scene,
  ...paper(26, 28, 50, 70, 5, palette.paperDark),
  { d: limb(84, 84, 101, 101, 11), fill: palette.goldDark },
  { d: limb(83, 83, 99, 99, 8), fill: palette.gold },
  ...ball(68, 68, 26, tones.slate),
  { d: disc(68, 68, 20), fill: palette.white },
  ...eyes(68, 65),
];

const message: Shape[] = [
  ...scene,
  { d: poly([24, 58], [34, 52], [86, 52], [96, 58]), fill: palette.blueDark },
  ...slab(34, 24, 52, 64, 3, tones.lavender, 0.16),
  ...eyes(58, 42),
  ...slab(24, 56, 72, 50, 5, tones.blue, 0.02),
  { d: "M24 58L58 84Q60 85.5 62 84L96 58L96 101Q96 106 91 106L29 106Q24 106 24 101Z", fill: palette.blue },
  { d: "M26 104.5L56 80Q60 77 64 80L94 104.5Q93 106 91 106L29 106Q27 106 26 104.5Z", fill: palette.blueDark },
];

const notification: Shape[] = [
  ...scene,
  ...ball(60, 100, 8, tones.wood),
  { d: disc(60, 25, 5), fill: palette.goldDark },
  {
    d: "M60 26C80 26 84 44 84 60C84 80 90 86 95 92Q97 97 92 97L28 97Q23 97 25 92C30 86 36 80 36 60C36 44 40 26 60 26Z",
    fill: palette.gold,
  },
  { d: "M60 26C80 26 84 44 84 60C84 80 90 86 95 92Q97 97 92 97L74 97C78 80 76 44 60 26Z", fill: palette.goldDark },
  ...eyes(57, 62),
];

export const placeholders: Pictures = Object.fromEntries(
  Object.entries({ no_search: search, no_message: message, no_notif: notification }).map(([name, shapes]) => [
    `src/assets/placeholders/${name}.png`,
    { box: [120, 120], scale: 4, shapes },
  ]),
);
