/*
 * Swings a sheet about a point near its bottom edge, with turns that die down to zero at frame 46.
 * Meanwhile the red badge dips and springs back, and a ring spreads from behind it. The ring's
 * opacity is zero at both ends, so its jump in size at the restart doesn't show.
 */
import { palette, tones } from "../palette";
import { disc } from "../shapes";
import { ball } from "../solids";
import { animation, shapes } from "./lottie";
import { keys, steady } from "./motion";
import { bar, cross, halo, shadow, sheet } from "./scenery";

const lines = [136, 164, 192, 220].map((y, index) => bar(146, y, index === 3 ? 50 : 108));

/** A sheet of paper turns from side to side, like somebody who shakes their head. */
export default animation(
  { nm: "rejected", op: 90 },
  halo("#fbe3e6"),
  shapes("shadow", [shadow(200, 316, 170)]),
  shapes("sheet", [...sheet(120, 90, 160, 212), ...lines], {
    anchor: [200, 300],
    rotation: keys([8, 0], [14, -5], [22, 5], [30, -4], [38, 3], [46, 0]),
  }),
  shapes("wave", [{ d: disc(262, 262, 48), stroke: palette.red, strokeWidth: 8 }], {
    anchor: [262, 262],
    scale: keys([10, 0.9], [44, 1.6]),
    opacity: steady([10, 0], [12, 0.6], [44, 0]),
  }),
  shapes("badge", [...ball(262, 262, 48, tones.red), ...cross(262, 262, 52, palette.white)], {
    anchor: [262, 262],
    scale: keys([0, 1], [8, 0.86], [16, 1.12], [26, 1]),
  }),
);
