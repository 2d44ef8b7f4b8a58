/*
 * Shows a person who waves, walks through an open door and fades away. Depth comes from the layer
 * order: the doorway lies behind the person and the open door in front. The person and their
 * shadow share one set of moves, so they walk and fade together. The waving ends at frame 38, just
 * before the walk begins at 40.
 */
import type { Person, Pose } from "../figures";
import { palette, tones } from "../palette";
import { box, disc, poly, type Shape } from "../shapes";
import { ball, block } from "../solids";
import { actor } from "./actor";
import { animation, type LayerOptions, shapes } from "./lottie";
import { keys, swing } from "./motion";
import { halo, shadow, stroke } from "./scenery";

const leaver: Person = { head: "black cap", wear: "shirt", outfit: tones.blue };
const waving: Pose = [
  [19, 100, 21, 128],
  [90, 88, 86, 54],
];
/**
 * Only the second row differs from `waving`, so one arm swings, its end going from x = 86 to 100,
 * while the other hangs still.
 */
const wavingOut: Pose = [
  [19, 100, 21, 128],
  [92, 86, 100, 56],
];

const doorway: Shape[] = [
  ...block([204, 84, 118, 246], tones.wood, 6, 14),
  { d: box(216, 96, 94, 234), fill: "#9fd8ee" },
  { d: disc(284, 130, 14), fill: palette.gold },
  { d: "M216 262C240 240 280 240 310 256L310 330L216 330Z", fill: palette.leaf },
  { d: poly([246, 330], [258, 250], [268, 250], [300, 330]), fill: palette.leafLight },
];
/**
 * The hinge is at x = 310, the right edge of the opening. There the door is as high as the
 * opening, 96 to 330, and it widens to 78 to 352 at the free edge, which makes it seem to swing
 * towards the viewer.
 */
const door: Shape[] = [
  { d: poly([310, 96], [350, 78], [350, 352], [310, 330]), fill: palette.wood },
  { d: poly([318, 110], [342, 100], [342, 202], [318, 202]), fill: palette.woodDark },
  { d: poly([318, 222], [342, 222], [342, 330], [318, 320]), fill: palette.woodDark },
  { d: disc(344, 214, 5), fill: palette.gold },
];

/**
 * A person waves and walks out. At the end the person fades in again at the first place, so that the animation can
 * repeat.
 */
const out: Pick<LayerOptions, "shift" | "opacity"> = {
  shift: keys([40, [0, 0]], [84, [150, -10]], [92, [150, -10]], [93, [0, 0]]),
  opacity: keys([0, 1], [78, 1], [90, 0], [94, 0], [105, 1]),
};

/**
 * The walk of 150 takes the person's middle from 112 to 262, about the centre of the opening. The
 * return happens between frames 92 and 93 and must stay within 90 to 94, while the opacity is 0,
 * or the jump would show.
 */
export default animation(
  { nm: "logout", op: 105 },
  halo(),
  shapes("doorway", doorway),
  shapes("shadow", [shadow(112, 338, 90)], out),
  actor(
    "leaver",
    leaver,
    [
      [0, "rest"],
      [8, waving],
      [15, wavingOut],
      [22, waving],
      [29, wavingOut],
      [38, "rest"],
    ],
    {
      at: [60, 120],
      size: 1.04,
      length: 105,
      ...out,
    },
  ),
  shapes("door", door),
  shapes("sign", [...ball(130, 84, 26, tones.red), stroke("M118 84L142 84M133 75L142 84L133 93", palette.white, 6)], {
    anchor: [130, 84],
    shift: swing(105, [0, 0], [14, 0], 3),
  }),
);
