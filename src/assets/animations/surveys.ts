/*
 * Makes three looping pictures of a questionnaire: being filled in, completed with a rosette, and
 * dropped into a box. The first two share the form and the places of its answers, so a change to
 * the rows moves boxes, ticks and pencil together. The third draws a smaller form, clipped at the
 * slot. In the loops of 105 frames the motion is back at its start by frame 104, the last one
 * shown.
 */
import { limb } from "../figures";
import { palette, tones } from "../palette";
import { box, poly, type Shape } from "../shapes";
import { ball, block } from "../solids";
import { animation, type Layer, shapes, within } from "./lottie";
import { keys, spring, swing } from "./motion";
import type { Point } from "./path";
import { bar, confetti, halo, shadow, sheet, tick, twinkles } from "./scenery";

/**
 * The middle heights of the three answer boxes: a box is 32 high and starts at y - 16, so the row
 * at 150 spans 134 to 166.
 */
const rows = [150, 204, 258];
const form: Shape[] = [
  ...sheet(112, 88, 176, 224, 34),
  ...rows.flatMap((y) => [
    { d: box(134, y - 16, 32, 32, 7), fill: palette.paper },
    bar(180, y - 11, 84, palette.paperDark, 9),
    bar(180, y + 4, 56, palette.paper, 9),
  ]),
];
const page = (): Layer[] => [shapes("shadow", [shadow(200, 322, 190)]), shapes("form", form)];

/**
 * Drawn around its point, which lies close to [0, 0], so a shift puts the tip where it writes. The
 * red end comes first because the golden body has to cover its lower part, and the dark lead comes
 * after the wood that it tips.
 */
const pencil: Shape[] = [
  { d: limb(30, -58, 62, -120, 22), fill: palette.red },
  { d: poly([-2, 0], [4, -28], [24, -18]), fill: palette.skinDark },
  { d: poly([4, -28], [24, -18], [62, -92], [42, -102]), fill: palette.gold },
  { d: poly([14, -23], [24, -18], [62, -92], [52, -97]), fill: palette.goldDark },
  { d: poly([-2, 0], [0, -10], [7, -6]), fill: palette.hairDark },
];

/**
 * The centres of the boxes: they start at x 134 and are 32 wide, which gives 150.
 */
const written: Point[] = rows.map((y) => [150, y]);
/**
 * Three stops of the pencil for each tick: its left end, its lowest corner and its right end.
 */
const visits = written.flatMap(([x, y], index): [number, Point][] => {
  // Must match the times at which `survey` draws the ticks. Row 1 starts at 34 and ends at 46,
  // with the pencil at [140, 204], then [148, 214] at 39 and [162, 196] at the end.
  const start = 8 + index * 26;
  return [
    [start, [x - 10, y]],
    [start + 5, [x - 2, y + 10]],
    [start + 12, [x + 12, y - 8]],
  ];
});

/** A pencil ticks one answer after the other. */
export const survey = animation(
  { nm: "survey", op: 105 },
  halo(),
  page(),
  shapes(
    "answers",
    written.map(([x, y], index) => tick(x, y, 26, palette.green, keys([8 + index * 26, 0], [20 + index * 26, 1]))),
    { opacity: keys([92, 1], [104, 0]) },
  ),
  shapes("pencil", pencil, { shift: keys([0, [262, 236]], ...visits, [104, [262, 236]]) }),
);

/** Every answer is given, and a rosette rewards them. */
export const survey_full = animation(
  { nm: "survey full", op: 90 },
  halo(palette.leafLight),
  page(),
  shapes(
    "answers",
    written.map(([x, y]) => tick(x, y, 26, palette.green)),
  ),
  confetti([278, 270], 8, 64, 96, 12),
  shapes(
    "ribbons",
    [
      { d: poly([252, 284], [278, 290], [264, 348], [252, 334], [236, 340]), fill: palette.redDark },
      { d: poly([304, 284], [278, 290], [292, 348], [304, 334], [320, 340]), fill: palette.red },
    ],
    { anchor: [278, 280], scale: swing(90, 1, [1.06, 1.05], 2) },
  ),
  shapes(
    "rosette",
    [...ball(278, 270, 46, tones.gold), ...ball(278, 270, 33, tones.red), tick(278, 270, 38, palette.white)],
    {
      anchor: [278, 270],
      scale: spring([0, 1], [6, 0.88], [16, 1.08], [26, 1]),
    },
  ),
);

/** The form drops into the box, and has arrived. */
export const survey_done = animation(
  { nm: "survey done", op: 105 },
  halo(),
  shapes("shadow", [shadow(200, 328, 220)]),
  within(
    shapes("above the slot", [{ d: box(100, 0, 200, 214), fill: palette.white }]),
    shapes(
      "form",
      [
        ...sheet(140, 72, 120, 150, 26),
        ...[104, 134, 164].flatMap((y) => [bar(178, y, 60, palette.paperDark, 8), tick(162, y + 4, 18, palette.green)]),
      ],
      {
        shift: keys([10, [0, 0]], [46, [0, 150]], [88, [0, 150]], [104, [0, 0]]),
      },
    ),
  ),
  shapes("box", [
    ...block([96, 222, 208, 100], tones.wood, 6, 62),
    { d: poly([96, 228], [106, 200], [294, 200], [304, 228]), fill: palette.wood },
    { d: box(130, 209, 140, 10, 5), fill: palette.hairDark },
  ]),
  shapes("badge", [...ball(200, 274, 32, tones.green), tick(200, 274, 38, palette.white)], {
    anchor: [200, 274],
    scale: spring([46, 0.8], [54, 1.2], [64, 1], [90, 1], [104, 0.8]),
  }),
  twinkles(105, palette.gold, [86, 160], [318, 150], [326, 250]),
);
