/*
 * Fills in four dots one after the other and then closes a padlock. The timing is a chain: the
 * last dot reaches full size at frame 23, the shackle starts down at 24, and the body is squashed
 * from 27 and rests at 42. The body grows from its bottom edge, so it doesn't leave the ground.
 */
import { palette, tones } from "../palette";
import { box, disc, type Shape } from "../shapes";
import { block } from "../solids";
import { animation, shapes } from "./lottie";
import { keys, spring } from "./motion";
import { halo, shadow, stroke, twinkles } from "./scenery";

const body: Shape[] = [
  ...block([130, 170, 140, 116], tones.green, 20, 40),
  { d: disc(200, 218, 15), fill: palette.gold },
  { d: box(194, 222, 12, 32, 5), fill: palette.gold },
];
/**
 * The legs differ in length so that the lock looks open when raised by 34: the left one ends at
 * 180, still behind the body's top edge at 170, the right one at 142, clear above it. The body is
 * painted later and hides the ends.
 */
const shackle = [
  stroke("M160 214L160 140C160 88 240 88 240 140L240 176", palette.slate, 20),
  { d: "M222 97C242 104 250 122 250 140L250 186L230 186L230 140C230 120 229 106 222 97Z", fill: palette.slateDark },
];

/**
 * Four digits are entered, then the lock snaps shut. It ends without moving, since a player may also play it only once.
 */
export default animation(
  { nm: "lock", op: 75 },
  halo(),
  shapes("shadow", [shadow(200, 292, 170)]),
  shapes("shackle", shackle, { shift: spring([24, [0, -34]], [32, [0, 0]]) }),
  shapes("body", body, {
    anchor: [200, 286],
    scale: keys([27, 1], [31, [1.05, 0.94]], [37, [0.99, 1.02]], [42, 1]),
  }),
  [0, 1, 2, 3].map((digit) =>
    shapes(`digit ${digit}`, [{ d: disc(149 + digit * 34, 328, 10), fill: palette.slate }], {
      anchor: [149 + digit * 34, 328],
      scale: spring([digit * 5 + 2, 0.5], [digit * 5 + 8, 1]),
      opacity: keys([digit * 5 + 1, 0.3], [digit * 5 + 4, 1]),
    }),
  ),
  twinkles(75, palette.gold, [96, 150], [306, 130], [312, 236]),
);
