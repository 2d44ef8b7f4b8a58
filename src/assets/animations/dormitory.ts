/*
 * Shows a house at night whose windows change while a warden waves in front of it. One list of
 * window corners serves twice: the house gets dark panes from it, and gold panes of the same size
 * lie exactly over them as separate layers with changing opacity. The warden and his shadow come
 * last and so stand before the house.
 */
import { palette, tones } from "../palette";
import { box, disc, poly, type Shape } from "../shapes";
import { block } from "../solids";
import { actor } from "./actor";
import { animation, shapes } from "./lottie";
import { swing } from "./motion";
import type { Point } from "./path";
import { halo, shadow, twinkles } from "./scenery";

/**
 * The position in this list also sets the rhythm of the light. Window 0 is dark at frame 0 and lit
 * at 60, windows 2 and 4 do the reverse, window 3 peaks at 30 and 90, and windows 1 and 5 stay
 * lit.
 */
const windows: Point[] = [
  [94, 158],
  [148, 158],
  [202, 158],
  [256, 158],
  [94, 228],
  [256, 228],
];
/**
 * Later shapes cover earlier ones, so the panes come after the wall. The lower row leaves out the
 * middle for the door, which fills 168 to 220 between panes that end at 132 and begin at 256.
 */
const house: Shape[] = [
  ...block([76, 138, 236, 180], tones.lavender, 0, 70),
  ...block([76, 204, 236, 8], tones.paper, 0, 70),
  { d: poly([60, 142], [92, 92], [296, 92], [328, 142]), fill: palette.red },
  { d: poly([258, 142], [242, 92], [296, 92], [328, 142]), fill: palette.redDark },
  ...block([168, 236, 52, 82], tones.wood, 4, 18),
  { d: disc(208, 280, 4), fill: palette.gold },
  ...windows.map(([x, y]) => ({ d: box(x, y, 38, 36, 4), fill: palette.slate })),
];

/** One window after the other lights up, and goes dark again. */
export default animation(
  { nm: "dormitory", op: 120 },
  halo("#cfe3f3"),
  shapes("moon", [
    { d: "M300 44C282 50 274 70 284 86C294 100 314 100 324 90C306 90 294 66 300 44Z", fill: palette.gold },
  ]),
  twinkles(120, palette.white, [110, 66], [200, 56], [346, 132]),
  shapes("shadow", [shadow(200, 320, 300)]),
  shapes("house", house),
  windows.map(([x, y], index) =>
    shapes(
      `light ${index}`,
      [
        { d: box(x, y, 38, 36, 4), fill: palette.gold },
        { d: box(x + 17, y, 4, 36), fill: palette.goldDark },
      ],
      { opacity: swing(120, index % 3 ? 1 : 0, index % 2 ? 1 : index % 3 ? 0 : 1, 1 + (index % 2)) },
    ),
  ),
  shapes("shadow of the warden", [shadow(266, 344, 76)]),
  actor(
    "warden",
    { head: "white cap", outfit: tones.green, beard: true },
    [
      [0, "rest"],
      [24, "rest"],
      [40, "wave"],
      [86, "wave"],
      [104, "rest"],
    ],
    {
      at: [226, 176],
      size: 0.8,
      length: 120,
    },
  ),
);
