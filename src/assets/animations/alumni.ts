/*
 * Lets a graduate fling a cap into the air and catch it again. The cap is a layer of its own
 * without a parent, so only matching frame numbers tie it to the arms: it leaves at 24 and returns
 * at 76, both times in the `ready` pose. The stole follows the graduate instead. Pose, cap height
 * and a full turn of 360 degrees all end where they began, so the animation can repeat.
 */
import type { Pose } from "../figures";
import { palette, tones } from "../palette";
import { disc, place, poly, type Shape } from "../shapes";
import { actor } from "./actor";
import { animation, shapes } from "./lottie";
import { keys } from "./motion";
import { confetti, halo, shadow, stroke } from "./scenery";

const calm: Pose = "rest";
const ready: Pose = [
  [12, 84, 24, 40],
  [88, 84, 76, 40],
];
/**
 * The last height in each row goes from 40 in `ready` to 22 here, which is upwards because y grows
 * downwards.
 */
const thrown: Pose = [
  [10, 62, 16, 22],
  [90, 62, 84, 22],
];

/** The graduate's square cap, in the box of a figure. */
const cap: Shape[] = [
  { d: "M32 30L33 16L67 16L68 30C58 25 42 25 32 30Z", fill: palette.slate },
  { d: poly([50, 4], [84, 14], [50, 24], [16, 14]), fill: palette.slate },
  { d: poly([50, 4], [84, 14], [50, 24]), fill: palette.slateDark },
  { d: disc(50, 14, 2.4), fill: palette.gold },
  stroke("M50 14L77 17L77 32", palette.gold, 2.4),
  { d: disc(77, 34, 3.4), fill: palette.goldDark },
];
const stole: Shape[] = [
  { d: poly([40, 65], [47, 65], [47, 122], [40, 128], [35, 122]), fill: palette.gold },
  { d: poly([53, 65], [60, 65], [65, 122], [60, 128], [53, 122]), fill: palette.goldDark },
];
/**
 * The figure, stole and cap share these numbers, since all three are drawn in the figure's box and
 * come apart if one is placed differently. The middle is at 130 + 50 * 1.16 = 188.
 */
const [x, y, size] = [130, 100, 1.16];

export default animation(
  { nm: "alumni", op: 105 },
  halo(),
  confetti([200, 150], 34, 88, 150),
  shapes("shadow", [shadow(x + 50 * size, 342, 130)]),
  actor(
    "graduate",
    { head: "hair", wear: "shirt", outfit: tones.slate },
    [
      [4, calm],
      [18, ready],
      [24, ready],
      [32, thrown],
      [66, thrown],
      [76, ready],
      [82, ready],
      [98, calm],
    ],
    { at: [x, y], size, length: 105, blinks: 84 },
  ),
  shapes("stole", place(stole, x, y, size), { parent: "graduate" }),
  shapes("cap", place(cap, x, y, size), {
    anchor: [x + 50 * size, y + 16 * size],
    shift: keys([24, [0, 0]], [50, [0, -62]], [76, [0, 0]], [80, [0, 3]], [84, [0, 0]]),
    rotation: keys([24, 0], [76, 360]),
  }),
);
