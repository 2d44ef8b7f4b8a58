import { figure, limb } from "../src/assets/figures";
import {
  bankCard,
  banknote,
  cloud,
  coin,
  done,
  mosque,
  openBook,
  paper,
  phone,
  slab,
  sparkle,
  tree,
} from "../src/assets/illustrations/things";
import { palette, tones } from "../src/assets/palette";
import { box, disc, place, type Shape } from "../src/assets/shapes";
import type { Pictures } from "./picture";

/** The school on a telephone. */
const lumora: Shape[] = [
  ...phone(30, 4, 60, 112),
  ...cloud(52, 32, 22),
  ...cloud(74, 24, 16),
  { d: box(34.2, 84, 51.6, 24, 3), fill: palette.leaf },
  ...tree(41, 86, 20),
  ...tree(80, 86, 17),
  ...place(mosque(), 38, 50, 0.44),
  ...[0, 1, 2].map((row) => ({ d: box(42, 91 + row * 5, row ? 36 : 22, 2.4, 1), fill: palette.leafLight })),
  ...done(90, 30, 12),
  ...coin(27, 72, 12),
  sparkle(19, 34, 8),
  sparkle(103, 84, 7),
];

/** Pocket money. */
const bekal: Shape[] = [
  ...place(banknote(0, 0, 74, 34), 26, 18),
  ...place(banknote(0, 0, 74, 34), 20, 26),
  ...bankCard(50, 30, 48),
  ...slab(10, 42, 92, 62, 9, tones.wood, 0.26),
  { d: box(10, 50, 92, 3, 1), fill: palette.woodDark },
  ...slab(72, 62, 38, 22, 8, tones.gold, 0.3),
  { d: disc(83, 73, 4.4), fill: palette.woodDark },
  ...coin(28, 96, 14),
  ...coin(50, 102, 11),
  sparkle(16, 24, 8),
];

const reading = [
  [14, 108, 18, 90],
  [86, 108, 82, 90],
] as const;

/** A pupil with a book. */
const pendidikan: Shape[] = [
  ...place(figure({ head: "black cap", outfit: tones.blue, trim: tones.gold }, reading, false), 8, 6, 1.04),
  ...openBook(60, 114, 76, tones.red),
  ...[23, 97].map((x) => ({ d: disc(x, 99, 6), fill: x < 60 ? palette.skin : palette.skinDark })),
  sparkle(18, 30, 8),
  sparkle(103, 46, 9),
  sparkle(96, 22, 5),
];

/** A bill that has been paid. */
const syariah: Shape[] = [
  ...paper(24, 8, 66, 92, 5, palette.slate),
  { d: box(34.5, 76, 28, 10, 2), fill: palette.gold },
  ...done(86, 84, 20),
  ...[0, 1, 2, 3].flatMap((row) => slab(8, 104 - row * 7, 34, 6.4, 3, tones.gold)),
  ...coin(25, 70, 12),
];

/** A card held to a till. */
const cassless: Shape[] = [
  ...slab(14, 34, 52, 80, 8, tones.slate, 0.2),
  { d: box(20, 41, 40, 24, 3), fill: palette.sky },
  ...done(40, 53, 8.5),
  ...[0, 1, 2].flatMap((row) =>
    [0, 1, 2].map((column) => ({
      d: box(21 + column * 13.4, 72 + row * 10, 11, 7, 2),
      fill: row === 2 ? [palette.red, palette.gold, palette.greenLight][column] : palette.lavender,
    })),
  ),
  { d: box(24, 103, 32, 5, 2.5), fill: palette.slateDark },
  { d: limb(109, 84, 106, 58, 17), fill: palette.blueDark },
  { d: limb(107.5, 83, 104.5, 57, 14), fill: palette.blue },
  { d: limb(103, 46, 97, 33, 14), fill: palette.skinDark },
  ...bankCard(44, 10, 54, tones.green),
  { d: limb(102, 40, 88, 36, 7), fill: palette.skin },
  sparkle(26, 20, 8),
  sparkle(84, 62, 6),
];

const shakingHands = [
  [
    [19, 100, 21, 128],
    [90, 106, 111, 108],
  ],
  [
    [10, 106, -11, 108],
    [81, 100, 79, 128],
  ],
] as const;

/** Two partners shake hands. */
const kerjasama: Shape[] = [
  { d: box(2, 113, 116, 5, 2.5), fill: palette.leaf },
  ...place(figure({ head: "white cap", outfit: tones.green, beard: true }, shakingHands[0]), 3, 3, 0.53),
  ...place(figure({ head: "black cap", wear: "jacket", outfit: tones.slate }, shakingHands[1]), 64, 3, 0.53),
  sparkle(60, 36, 8),
  sparkle(52, 20, 5),
  sparkle(69, 22, 4),
];

const folder = "src/features/onboarding/images";

export const onboarding: Pictures = Object.fromEntries(
  Object.entries({ lumora, bekal, pendidikan, syahriah: syariah, cassless, kerjasama }).map(([name, shapes]) => [
    `${folder}/${name}.png`,
    { box: [120, 120], scale: 4, shapes },
  ]),
);
