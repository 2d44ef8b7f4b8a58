/*
 * Puts two turning gears above a striped barrier with blinking lamps and a cone. The gears turn in
 * opposite directions and both advance by two teeth in 90 frames, so their teeth keep step and the
 * loop closes. The lamps glow in turn, each through its own halo layer beneath a lamp that stays
 * lit.
 */
import { palette, type Tone, tones } from "../palette";
import { box, disc, poly, type Shape } from "../shapes";
import { ball, block } from "../solids";
import { animation, shapes } from "./lottie";
import { steady, swing } from "./motion";
import type { Point } from "./path";
import { halo, shadow } from "./scenery";

/**
 * Returns a toothed wheel and a darker ring on it. The hole is a second outline within the same
 * path, and the even-odd rule leaves it open.
 */
function gear(x: number, y: number, r: number, teeth: number, [light, dark]: Tone): Shape[] {
  const step = (2 * Math.PI) / teeth;
  const at = (angle: number, radius: number): Point => [x + radius * Math.cos(angle), y + radius * Math.sin(angle)];
  // Four points for each tooth, going round: foot, top, top, foot. With 12 teeth a step is 30
  // degrees, so the top spans 10.8 degrees and the foot 18; the straight line to the next foot
  // forms the gap.
  const rim = Array.from({ length: teeth }, (_, index) => {
    const angle = index * step;
    return [
      at(angle - step * 0.3, r * 0.8),
      at(angle - step * 0.18, r),
      at(angle + step * 0.18, r),
      at(angle + step * 0.3, r * 0.8),
    ];
  });
  return [
    { d: poly(...rim.flat()) + disc(x, y, r * 0.3), fill: light, evenOdd: true },
    { d: disc(x, y, r * 0.56) + disc(x, y, r * 0.3), fill: dark, evenOdd: true },
  ];
}
/**
 * The turn of a gear. After a turn by whole teeth the gear looks the same as before, so that the animation can repeat.
 */
const turning = (teeth: number, way: 1 | -1) => steady([0, 0], [90, (way * 720) / teeth]);

/**
 * Each stripe leans 22 to the left over the board's height of 44. The dark part covers the lower
 * half, so its upper edge is moved by half of that, 11.
 */
const stripes = [106, 162, 218, 274].flatMap((x) => [
  { d: poly([x, 264], [x + 26, 264], [x + 4, 220], [x - 22, 220]), fill: palette.red },
  { d: poly([x, 264], [x + 26, 264], [x + 15, 242], [x - 11, 242]), fill: palette.redDark },
]);
const barrier: Shape[] = [
  ...block([112, 220, 14, 96], tones.slate),
  ...block([274, 220, 14, 96], tones.slate),
  { d: box(78, 220, 244, 44, 8), fill: palette.white },
  ...stripes,
];
/**
 * The white band follows the slanted sides, and the base comes last to cover the cone's lower
 * edge.
 */
const cone: Shape[] = [
  { d: poly([300, 312], [322, 252], [334, 252], [356, 312]), fill: palette.gold },
  { d: poly([328, 252], [334, 252], [356, 312], [334, 312]), fill: palette.goldDark },
  { d: poly([311, 284], [317, 268], [339, 268], [345, 284]), fill: palette.white },
  { d: box(288, 308, 80, 12, 5), fill: palette.goldDark },
];
/**
 * `first` is 0 or 1 and sets the phase: one glow starts dark and the other bright. The last two
 * digits of the fill make it about one third opaque (85 of 255).
 */
const lamp = (x: number, first: number) =>
  shapes(`lamp ${x}`, [{ d: disc(x, 206, 26), fill: "#fed40055" }], {
    anchor: [x, 206],
    opacity: swing(90, first, 1 - first, 3),
  });

export default animation(
  { nm: "under construction", op: 90 },
  halo(),
  shapes("large gear", gear(166, 138, 62, 12, tones.blue), { anchor: [166, 138], rotation: turning(12, 1) }),
  shapes("small gear", gear(256, 112, 38, 8, tones.leaf), { anchor: [256, 112], rotation: turning(8, -1) }),
  shapes("shadow", [shadow(210, 318, 280)]),
  shapes("barrier", barrier),
  [lamp(119, 0), lamp(281, 1)],
  shapes("lamps", [...ball(119, 206, 14, tones.gold), ...ball(281, 206, 14, tones.gold)]),
  shapes("cone", cone),
);
