import { drawing } from "../drawing";
import { type Arm, bust, figure, type Person } from "../figures";
import { palette, tones } from "../palette";
import { box, disc, place, type Shape } from "../shapes";
import { ball, lines } from "../solids";
import { done, phone, slab, sparkle, tree } from "./things";

const holder: Person = { head: "headscarf", scarf: tones.green, outfit: tones.gold };

/** An identity card of 100 by 63. */
const card: Shape[] = [
  ...slab(0, 0, 100, 63, 5, ["#a9d8f2", "#8fc7e8"]),
  { d: box(26, 6, 48, 3.2, 1.6), fill: palette.blueDark },
  { d: box(34, 11.6, 32, 2.6, 1.3), fill: palette.blueDark },
  ...lines(7, 20, [46, 38, 50, 42, 34, 46], palette.slate),
  { d: box(66, 19, 27, 34, 2), fill: palette.red },
  ...place(bust({ ...holder, detail: false }), 63, 20, 0.33),
];

const hold: readonly [Arm, Arm] = [
  [12, 108, 27, 116],
  [88, 108, 73, 116],
];

/** Somebody compares the card with the person whom the phone shows. */
export const Verification = drawing("0 0 340 260", () => [
  { d: disc(170, 128, 122), fill: palette.sky },
  { d: disc(170, 238, 140, 10), fill: palette.paperDark },
  ...tree(44, 238, 84),
  ...tree(304, 238, 66),
  ...phone(112, 24, 116, 214, palette.white),
  { d: disc(170, 98, 42), fill: palette.leafLight },
  ...place(bust(holder), 135, 62, 0.7),
  ...lines(136, 150, [68, 52], palette.paperDark, 12, 6),
  ...place(card, 176, 140, 1.18),
  ...done(232, 46, 22),
  sparkle(76, 124, 10),
  sparkle(266, 40, 7),
]);

/** How the photo of an identity card should look. */
export const ktp = drawing("0 0 320 210", () => [
  { d: box(0, 0, 320, 210, 12), fill: palette.wood },
  { d: box(0, 150, 320, 60, 12), fill: palette.woodDark },
  ...place(card, 35, 26, 2.5),
]);

/** How somebody holds the card into the picture. */
export const selfie = drawing("0 0 320 210", () => [
  { d: box(0, 0, 320, 210, 12), fill: palette.sky },
  ...ball(262, 44, 18, tones.gold),
  { d: box(0, 176, 320, 34, 12), fill: palette.leaf },
  ...place(figure(holder, hold, false), 68, 12, 1.84),
  ...place(card, 112, 142, 0.96),
  ...[114, 206].map((x, side) => ({ d: box(x - 7, 166, 14, 24, 7), fill: tones.skin[side] ?? palette.skin })),
]);
