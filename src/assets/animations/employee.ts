/*
 * Shows someone typing at a desk, with a chart behind and a steaming mug beside. The figure has no
 * legs, and the desk layer is painted last, so it hides the lower edge of the body. Plant, mug and
 * laptop belong to that same layer and stand on the desk top at y = 280; they have to move along
 * with it.
 */
import type { Pose } from "../figures";
import { palette, tones } from "../palette";
import { disc, type Shape } from "../shapes";
import { block } from "../solids";
import { actor } from "./actor";
import { animation, shapes } from "./lottie";
import { keys, swing } from "./motion";
import { bar, halo, shadow, stroke } from "./scenery";

/**
 * Only the last height of each row varies, so the arms stay in place while the hands go up and
 * down.
 */
const typing = (left: number, right: number): Pose => [
  [14, 106, 34, left],
  [86, 106, 66, right],
];
/**
 * Thirteen keys, 7.5 frames apart, run from 0 to 90. The count is odd so that the last pose equals
 * the first and the loop closes without a jump.
 */
const keyStrokes = Array.from({ length: 13 }, (_, index): [number, Pose] => [
  index * 7.5,
  index % 2 ? typing(116, 121) : typing(121, 116),
]);

const laptop: Shape[] = [
  ...block([142, 198, 116, 76], tones.lavender, 8, 30),
  { d: disc(200, 236, 9), fill: palette.slate },
  { d: "M128 270L272 270L266 280L134 280Z", fill: palette.paperDark },
];
const plant: Shape[] = [
  { d: "M96 250C70 240 66 212 74 196C92 206 100 226 98 250Z", fill: palette.greenLight },
  { d: "M96 250C96 224 106 206 124 202C128 222 118 244 98 252Z", fill: palette.green },
  { d: "M80 246L114 246L108 280L86 280Z", fill: palette.wood },
  { d: "M102 246L114 246L108 280L100 280Z", fill: palette.woodDark },
];
/**
 * The handle comes first, so that the body covers the inner edge of its ends.
 */
const mug: Shape[] = [
  stroke("M316 254C328 252 328 270 314 268", palette.red, 6),
  ...block([286, 246, 28, 34], tones.red, 5, 9),
];

/**
 * The chart columns are anchored at their base, y = 142, and change only in height: the first
 * grows from 14 to 40, the second from 24 to 32, and the third shrinks from 34 to 24. The steam is
 * invisible at frames 0 and 90, which hides its jump back down.
 */
export default animation(
  { nm: "employee", op: 90 },
  halo(),
  shapes("chart", [...block([240, 86, 92, 74], tones.white, 8, 0), bar(252, 142, 68, palette.paperDark, 5)]),
  [tones.blue, tones.gold, tones.leaf].map((tone, index) =>
    shapes(`column ${index}`, block([254 + index * 23, 102, 16, 40], tone, 2, 6), {
      anchor: [254, 142],
      scale: swing(90, [1, 0.35 + index * 0.25], [1, 1 - index * 0.2]),
    }),
  ),
  shapes("shadow", [shadow(200, 342, 260)]),
  actor("employee", { head: "headscarf", scarf: tones.leaf, outfit: tones.green }, keyStrokes, {
    at: [125, 58],
    size: 1.5,
    legs: false,
    length: 90,
  }),
  shapes(
    "steam",
    [
      stroke("M294 236C288 226 300 220 294 210", palette.paperDark, 5),
      stroke("M306 238C300 228 312 222 306 212", palette.paperDark, 5),
    ],
    {
      anchor: [300, 240],
      shift: keys([0, [0, 6]], [90, [0, -14]]),
      opacity: keys([0, 0], [30, 1], [60, 1], [90, 0]),
    },
  ),
  shapes("desk", [
    ...plant,
    ...mug,
    ...laptop,
    ...block([56, 280, 288, 20], tones.wood, 6, 80),
    ...block([84, 300, 232, 40], tones.wood, 0, 66),
  ]),
);
