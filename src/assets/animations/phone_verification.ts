/*
 * Builds two looping phone scenes from drawings shared at module level. In the first, a message
 * bubble pops up, four dots fill the code boxes one by one, and bubble and dots shrink away
 * together from frame 92 to 102. In the second, a shield pulses over the phone while the call
 * badge shakes until frame 30 and the message badge hops from 44, so the two take turns.
 */
import { palette, tones } from "../palette";
import { box, disc, place, poly, type Shape } from "../shapes";
import { ball } from "../solids";
import { animation, shapes } from "./lottie";
import { keys, spring, steady, swing } from "./motion";
import type { Point } from "./path";
import { bar, halo, phone, shadow, shield, stroke } from "./scenery";

/**
 * Centres of the code boxes, at x = 164, 188, 212 and 236, which is symmetric about the phone's
 * middle at 200. Boxes and digits both read them, so they stay aligned.
 */
const boxes: Point[] = [0, 1, 2, 3].map((index) => [164 + index * 24, 226]);
/**
 * Drawn around 0,0 so that `place` can set it anywhere: at 0.8 of its size on the phone, and at
 * its natural size in the call badge.
 */
const handset: Shape = {
  d: "M-12 -16C-18 -12 -18 -2 -10 8C-2 17 8 20 14 15L9 6L3 9C-2 6 -5 2 -7 -3L-2 -7L-5 -16C-7 -18 -10 -18 -12 -16Z",
  fill: palette.white,
};
const envelope = [
  { d: box(-16, -11, 32, 22, 4), fill: palette.white },
  stroke("M-14 -8L0 3L14 -8", palette.blueDark, 3.5),
];
/**
 * The tail overlaps the body by six units, which hides the seam. Its tip at 222,154 is also the
 * layer's anchor, so the bubble grows out of that point.
 */
const bubble = [
  { d: box(208, 70, 128, 66, 18), fill: palette.gold },
  { d: poly([228, 130], [256, 130], [222, 154]), fill: palette.gold },
];

/** A message brings a code, and its digits go into the boxes. */
export const intro1 = animation(
  { nm: "phone verification", op: 105 },
  halo(),
  shapes("shadow", [shadow(200, 336, 150)]),
  shapes("phone", [
    ...phone(138, 72, 124, 262),
    ...ball(200, 172, 24, tones.green),
    ...place([handset], 200, 172, 0.8),
    ...boxes.map(([x, y]) => ({ d: box(x - 9, y - 12, 18, 24, 4), fill: palette.paper })),
    bar(168, 262, 64, palette.green, 18),
  ]),
  shapes(
    "bubble",
    [...bubble, ...[0, 1, 2, 3].map((index) => ({ d: disc(236 + index * 24, 103, 7), fill: palette.hair }))],
    {
      anchor: [222, 154],
      scale: spring([4, 0], [16, 1.06], [22, 1], [92, 1], [102, 0]),
    },
  ),
  boxes.map(([x, y], index) =>
    shapes(`digit ${index}`, [{ d: disc(x, y, 6), fill: palette.green }], {
      anchor: [x, y],
      scale: spring([28 + index * 8, 0], [36 + index * 8, 1], [92, 1], [102, 0]),
    }),
  ),
);

/** The number guards the account: calls and messages reach its owner. */
export const intro2 = animation(
  { nm: "account security", op: 90 },
  halo(),
  shapes("shadow", [shadow(200, 336, 150)]),
  shapes("wave", [{ d: disc(200, 196, 96), stroke: palette.blue, strokeWidth: 7 }], {
    anchor: [200, 196],
    scale: keys([0, 0.8], [60, 1.6]),
    opacity: steady([0, 0], [6, 0.6], [60, 0]),
  }),
  shapes("phone", phone(132, 66, 136, 268)),
  shapes(
    "shield",
    [
      ...shield(200, 206, 148, tones.green),
      { d: disc(200, 192, 19), fill: palette.white },
      {
        d: "M166 240C166 222 182 216 200 216C218 216 234 222 234 240C226 252 212 260 200 266C188 260 174 252 166 240Z",
        fill: palette.white,
      },
    ],
    { anchor: [200, 206], scale: swing(90, 1, 1.06, 2) },
  ),
  shapes("call", [...ball(92, 140, 30, tones.leaf), ...place([handset], 92, 140)], {
    anchor: [92, 140],
    rotation: keys([0, 0], [6, -14], [12, 14], [18, -14], [24, 14], [30, 0]),
  }),
  shapes("message", [...ball(310, 228, 30, tones.blue), ...place(envelope, 310, 228)], {
    anchor: [310, 228],
    shift: keys([44, [0, 0]], [52, [0, -14]], [60, [0, 0]], [66, [0, -7]], [72, [0, 0]]),
  }),
);
