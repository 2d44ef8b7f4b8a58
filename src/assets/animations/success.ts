/*
 * Draws a green badge that bounces while a tick is written on it, a ring spreads behind it and
 * confetti flies. Each moving part is back at its starting look or invisible by frame 90, so the
 * loop has no visible seam.
 */
import { palette, tones } from "../palette";
import { disc } from "../shapes";
import { ball } from "../solids";
import { animation, shapes } from "./lottie";
import { keys, spring, steady } from "./motion";
import { confetti, halo, shadow, tick } from "./scenery";

/**
 * Scaling must start from the badge's centre; with another anchor the parts would slide while they
 * grow.
 */
const middle = { anchor: [200, 200] as [number, number] };

export default animation(
  { nm: "success", op: 90 },
  halo(palette.leafLight),
  shapes("shadow", [shadow(200, 318, 150)]),
  shapes("wave", [{ d: disc(200, 200, 100), stroke: palette.greenLight, strokeWidth: 10 }], {
    ...middle,
    scale: keys([10, 0.9], [45, 1.7]),
    opacity: steady([10, 0], [12, 0.6], [45, 0]),
  }),
  confetti([200, 200], 10, 60),
  shapes("badge", ball(200, 200, 100, tones.green), {
    ...middle,
    scale: spring([0, 1], [7, 0.92], [16, 1.05], [26, 1]),
  }),
  shapes("tick", [tick(200, 200, 110, palette.white, keys([2, 0], [18, 1]))], {
    ...middle,
    opacity: keys([0, 0], [2, 1], [82, 1], [90, 0]),
  }),
);
