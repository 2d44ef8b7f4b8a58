/*
 * Shows two children cheering under a string of flags. Each child combines arm poses with a hop,
 * and the frames of the two are chosen to overlap: the boy's arms are up from 20 to 60, exactly
 * while he hops. The girl runs 6 to 8 frames later, so they don't move in step. The shadows are a
 * separate layer and stay on the ground.
 */
import type { Pose } from "../figures";
import { palette, tones } from "../palette";
import { poly } from "../shapes";
import { ball } from "../solids";
import { actor } from "./actor";
import { animation, shapes } from "./lottie";
import { keys, swing } from "./motion";
import { confetti, halo, shadow, stroke, tick } from "./scenery";

const down: Pose = [
  [16, 92, 10, 68],
  [84, 92, 90, 68],
];
const up: Pose = [
  [14, 66, 14, 36],
  [86, 66, 86, 36],
];
/**
 * Two jumps of 16 units, 20 frames each, touching the ground in between and at the end.
 */
const hop = (start: number) =>
  keys([start, [0, 0]], [start + 10, [0, -16]], [start + 20, [0, 0]], [start + 30, [0, -16]], [start + 40, [0, 0]]);

/**
 * The spacing and the sag below are worked out for seven flags; another number needs new values
 * there.
 */
const flags = [palette.red, palette.gold, palette.blue, palette.leaf, palette.red, palette.gold, palette.blue];
const bunting = flags.map((fill, index) => {
  const x = 62 + index * 42;
  // Lets the flags sag with the cord. The middle flag, index 3, gets sin(3.4 / 6.8 * π) = 1 and
  // hangs lowest at 118, while the first and last both come to about 96.8.
  const y = 92 + Math.sin(((index + 0.4) / 6.8) * Math.PI) * 26;
  return { d: poly([x, y], [x + 26, y], [x + 13, y + 30]), fill };
});

/**
 * The bunting stretches only downwards from y = 78, the height of the cord's ends, so these stay
 * fixed while the flags bounce.
 */
export default animation(
  { nm: "kegiatan", op: 90 },
  halo(),
  shapes("bunting", [stroke("M40 78Q200 150 360 78", palette.slate, 4), ...bunting], {
    anchor: [200, 78],
    scale: swing(90, 1, [1, 1.12], 2),
  }),
  confetti([200, 190], 12, 70),
  shapes("shadow", [shadow(140, 334, 90), shadow(260, 334, 90)]),
  actor(
    "boy",
    { head: "white cap", outfit: tones.green },
    [
      [0, down],
      [20, up],
      [60, up],
      [80, down],
    ],
    {
      at: [88, 140],
      size: 0.92,
      length: 90,
      shift: hop(20),
    },
  ),
  actor(
    "girl",
    { head: "headscarf", scarf: tones.leaf, outfit: tones.green },
    [
      [6, down],
      [26, up],
      [66, up],
      [86, down],
    ],
    {
      at: [220, 140],
      size: 0.92,
      length: 90,
      shift: hop(28),
    },
  ),
  shapes("badge", [...ball(200, 306, 30, tones.gold), tick(200, 306, 36, palette.white)], {
    anchor: [200, 306],
    scale: swing(90, 1, 1.12, 2),
  }),
);
