/*
 * Draws a school under a turning sun and drifting clouds, with a boy who waves and a girl who
 * greets. The loop lasts 120 frames, and each movement has to fit into it: the clouds go out and
 * come back, the boy returns to rest, and the rays turn by a whole number of gaps. The static
 * parts are built once, as lists with the things behind first.
 */
import { palette, tones } from "../palette";
import { box, disc, place, type Shape } from "../shapes";
import { ball, block } from "../solids";
import { actor } from "./actor";
import { animation, shapes } from "./lottie";
import { steady, swing } from "./motion";
import type { Point } from "./path";
import { halo, stroke } from "./scenery";

/**
 * Drawn at the origin so that `drift` can scale and move it. The puffs and the base form one path
 * and so take one fill.
 */
const cloud: Shape[] = [
  { d: `${disc(0, 0, 16)}${disc(22, -8, 20)}${disc(44, 0, 15)}${box(-2, 0, 48, 16, 8)}`, fill: palette.white },
];
/**
 * A pointed window, 22 wide and 50 high, with `x` as its middle. For (106, 246) it spans 95 to 117
 * across and 238 to 288 down, centred in the left wing.
 */
const arch = (x: number, y: number): Shape => ({
  d: `M${x - 11} ${y + 42}L${x - 11} ${y + 12}C${x - 11} ${y} ${x} ${y - 4} ${x} ${y - 8}C${x} ${y - 4} ${x + 11} ${y} ${x + 11} ${y + 12}L${x + 11} ${y + 42}Z`,
  fill: palette.slate,
});
/**
 * Symmetric about x 200, with the walls ending at y 312. The wings meet the main block at 136 and
 * 264, and their roofs follow the walls so as to lie over the upper edges.
 */
const school: Shape[] = [
  { d: "M160 168C150 138 180 118 200 96C220 118 250 138 240 168Z", fill: palette.gold },
  { d: "M200 96C220 118 250 138 240 168L218 168C224 140 214 116 200 96Z", fill: palette.goldDark },
  stroke("M200 96L200 84", palette.goldDark, 5),
  { d: disc(200, 80, 6), fill: palette.goldDark },
  ...block([148, 166, 104, 20], tones.paper, 4, 30),
  ...block([136, 186, 128, 126], tones.lavender, 0, 38),
  ...block([76, 218, 60, 94], tones.white, 0, 16),
  ...block([264, 218, 60, 94], tones.white, 0, 16),
  ...block([68, 206, 74, 14], tones.green, 3, 20),
  ...block([258, 206, 74, 14], tones.green, 3, 20),
  ...[106, 294].map((x) => arch(x, 246)),
  { d: "M176 312L176 248C176 224 200 218 200 210C200 218 224 224 224 248L224 312Z", fill: palette.green },
  { d: "M200 312L200 210C200 218 224 224 224 248L224 312Z", fill: palette.greenDark },
];
/**
 * `way` is the farthest offset from the starting place, not a speed. The height also names the
 * layer, so two clouds need different heights to have different names.
 */
const drift = (y: number, from: number, way: Point, size: number) =>
  shapes(`cloud ${y}`, place(cloud, from, y, size), { shift: swing(120, [0, 0], way) });

/** The sun stands over the school, and its people greet. */
export const ws1 = animation(
  { nm: "welcome", op: 120 },
  halo(),
  shapes(
    "rays",
    Array.from({ length: 12 }, (_, index) => {
      // Twelve rays, 30 degrees apart. The group turns by 60 degrees in a loop, which puts each
      // ray where the second next one was.
      const [sin, cos] = [Math.sin((index * Math.PI) / 6), Math.cos((index * Math.PI) / 6)];
      // From 38 to 50 away from the sun's centre, clear of its radius of 28. Ray 3 points straight
      // down, from [290, 132] to [290, 144].
      return stroke(`M${290 + 38 * cos} ${94 + 38 * sin}L${290 + 50 * cos} ${94 + 50 * sin}`, palette.gold, 6);
    }),
    { anchor: [290, 94], rotation: steady([0, 0], [120, 60]) },
  ),
  shapes("sun", ball(290, 94, 28, tones.gold)),
  [drift(112, 70, [26, 0], 1), drift(150, 288, [-22, 0], 0.8)],
  shapes("lawn", [{ d: disc(200, 318, 158, 26), fill: palette.leaf }]),
  shapes("school", school),
  actor(
    "boy",
    { head: "white cap", outfit: tones.blue },
    [
      [0, "rest"],
      [16, "wave"],
      [80, "wave"],
      [100, "rest"],
    ],
    {
      at: [100, 204],
      size: 0.62,
      length: 120,
    },
  ),
  actor("girl", { head: "headscarf", scarf: tones.gold, outfit: tones.red }, [[0, "greet"]], {
    at: [238, 204],
    size: 0.62,
    length: 120,
    blinks: 70,
  }),
);
