/*
 * Holds two animations, both drawn directly in canvas coordinates. In the first, one face appears
 * twice, large in a round mirror and small on a card, until a tick springs up. The mirror needs
 * its disc twice: once as the white background and once as the matte that crops the portrait. In
 * the second, a table of badges is turned into layers that fly out from behind a phone and return
 * before the end. The phone is listed after them, so it hides them at their starting point.
 */
import { bust } from "../figures";
import { palette, tones } from "../palette";
import { box, disc, place, poly, type Shape } from "../shapes";
import { ball, block } from "../solids";
import { animation, shapes, within } from "./lottie";
import { keys, spring, swing } from "./motion";
import type { Point } from "./path";
import { bar, coin, halo, phone, shadow, sheet, shield, stroke, tick, twinkles } from "./scenery";

/** A face is compared with the picture on its card. */
export const intro3 = animation(
  { nm: "identity", op: 90 },
  halo(),
  shapes("shadow", [shadow(200, 330, 220)]),
  shapes("mirror", [{ d: disc(160, 158, 84), fill: palette.white }]),
  within(
    shapes("edge", [{ d: disc(160, 158, 84), fill: palette.white }]),
    shapes("portrait", place(bust({ head: "headscarf", scarf: tones.blue, outfit: tones.blue }), 90, 98, 1.46)),
  ),
  shapes(
    "frame",
    ["M84 118L84 82L120 82", "M236 118L236 82L200 82", "M84 198L84 234L120 234", "M236 198L236 234L200 234"].map((d) =>
      stroke(d, palette.green, 9),
    ),
    {
      anchor: [160, 158],
      scale: swing(90, 1, 1.06, 2),
    },
  ),
  shapes("card", [
    ...block([172, 214, 164, 104], tones.gold, 12, 30),
    { d: box(186, 236, 48, 58, 5), fill: palette.white },
    ...place(bust({ head: "headscarf", scarf: tones.blue, outfit: tones.blue, detail: false }), 188, 248, 0.44),
    ...[240, 258, 276].map((y, index) => bar(246, y, [70, 54, 62][index] ?? 0, palette.white, 8)),
  ]),
  shapes("tick", [...ball(328, 214, 26, tones.green), tick(328, 214, 30, palette.white)], {
    anchor: [328, 214],
    scale: spring([14, 0], [24, 1.15], [30, 1], [80, 1], [88, 0]),
  }),
);

/**
 * Each entry pairs a centre with shapes already drawn at their final place around it. The centre
 * has to match the coordinates in the shapes, because the badge grows around it and its way to the
 * phone is measured from it. The order of the entries is the order of appearance.
 */
const services: [Point, Shape[]][] = [
  [
    [88, 128],
    [...ball(88, 128, 34, tones.red), ...coin(88, 128, 18)],
  ],
  [
    [76, 236],
    [
      ...ball(76, 236, 34, tones.leaf),
      ...sheet(60, 216, 32, 40, 10),
      bar(66, 230, 20, palette.paperDark, 4),
      bar(66, 239, 20, palette.paperDark, 4),
    ],
  ],
  [
    [200, 52],
    [
      ...ball(200, 52, 34, tones.green),
      ...place(bust({ head: "white cap", outfit: tones.gold, detail: false }), 178, 28, 0.44),
    ],
  ],
  [
    [312, 128],
    [
      ...ball(312, 128, 34, tones.blue),
      { d: poly([296, 120], [328, 120], [332, 148], [292, 148]), fill: palette.white },
      stroke("M304 126C304 104 320 104 320 126", palette.white, 4),
    ],
  ],
  [
    [324, 236],
    [...ball(324, 236, 34, tones.gold), ...[310, 324, 338].map((x) => ({ d: disc(x, 236, 5), fill: palette.white }))],
  ],
];
/** Everything that opens to a verified user springs out of the phone. */
export const intro4 = animation(
  { nm: "more features", op: 105 },
  halo(),
  shapes("shadow", [shadow(200, 340, 140)]),
  services.map(([[x, y], shape], index) => {
    // The offset that brings a badge to (200, 200), behind the phone. For the centre [88, 128] it
    // is [112, 72]; at a scale of 0.2 the ball's radius of 34 shrinks to 6.8 there.
    const home: Point = [200 - x, 200 - y];
    // Badges leave 6 frames apart, the fifth at 24, arriving at 42. Arrival must come before frame
    // 88, when all of them turn back, so a thirteenth entry, arriving at 90, would put the keys
    // out of order.
    const start = index * 6;
    return shapes(`service ${index}`, shape, {
      anchor: [x, y],
      shift: spring([start, home], [start + 18, [0, 0]], [88, [0, 0]], [104, home]),
      scale: keys([start, 0.2], [start + 16, 1], [88, 1], [104, 0.2]),
    });
  }),
  shapes(
    "phone",
    [...phone(142, 102, 116, 238), ...shield(200, 214, 70, tones.green), tick(200, 213, 38, palette.white)],
    {
      anchor: [200, 338],
      scale: keys([0, 1], [6, [1.03, 0.97]], [14, 1]),
    },
  ),
  twinkles(105, palette.gold, [130, 70], [276, 66], [344, 180]),
);
