/*
 * Builds two looping scenes: a PIN typed on a phone, and coins that travel from a phone to a
 * wallet. In the first, each key press lights a key and then grows a dot, and the lock reacts once
 * the last dot is complete. In the second, coins circle the shield's middle, and the phone and
 * wallet are listed after them to cover both ends of the arc.
 */
import { palette, tones } from "../palette";
import { box, disc, type Shape } from "../shapes";
import { ball, block } from "../solids";
import { animation, shapes } from "./lottie";
import { keys, spring, steady, swing } from "./motion";
import type { Point } from "./path";
import { coin, halo, phone, shadow, shield, stroke } from "./scenery";

/**
 * Key centres, row by row in three columns: index 4 gives column 1 and row 1, so 200,216.
 */
const pad: Point[] = Array.from({ length: 12 }, (_, index) => [
  164 + (index % 3) * 36,
  184 + Math.floor(index / 3) * 32,
]);
/**
 * Indexes into `pad`, not digits, so each must lie between 0 and 11.
 */
const typed = [0, 4, 8, 7, 2, 5];
const START = 10;
/**
 * Equals the time a key takes to light up and fade, so one key goes dark just as the next begins.
 * The last press starts at 10 + 5 * 9 = 55 and its dot is full at 63, one frame before the lock
 * moves.
 */
const BEAT = 9;

/** Six keys are pressed, and a dot appears for each. */
export const intro5 = animation(
  { nm: "PIN", op: 105 },
  halo(),
  shapes("shadow", [shadow(200, 352, 160)]),
  shapes("phone", [
    ...phone(126, 56, 148, 294),
    { d: box(142, 112, 116, 30, 15), fill: palette.paper },
    ...pad.map(([x, y]) => ({ d: disc(x, y, 13), fill: palette.paperDark })),
  ]),
  typed.flatMap((key, index) => {
    const start = START + index * BEAT;
    const [x, y] = pad[key] as Point;
    // Six dots run from 157 to 243, centred on 200 like the field around them.
    const dot = 157 + index * 17.2;
    return [
      shapes(`key ${index}`, [{ d: disc(x, y, 15), fill: palette.green }], {
        anchor: [x, y],
        opacity: keys([start, 0], [start + 2, 1], [start + 5, 1], [start + 9, 0]),
      }),
      shapes(`dot ${index}`, [{ d: disc(dot, 127, 6), fill: palette.slate }], {
        anchor: [dot, 127],
        scale: spring([start + 2, 0], [start + 8, 1], [92, 1], [100, 0]),
      }),
    ];
  }),
  shapes(
    "lock",
    [
      stroke("M270 112L270 96C270 74 302 74 302 96L302 112", palette.slate, 9),
      ...block([256, 106, 60, 50], tones.gold, 9, 18),
      { d: disc(286, 128, 7), fill: palette.slate },
      { d: box(283, 130, 6, 14, 3), fill: palette.slate },
    ],
    {
      anchor: [286, 130],
      scale: keys([64, 1], [72, 1.2], [82, 1]),
      rotation: keys([64, 0], [70, -8], [76, 8], [82, 0]),
    },
  ),
);

const wallet: Shape[] = [
  ...block([268, 176, 96, 72], tones.wood, 12, 26),
  { d: box(326, 200, 44, 24, 10), fill: palette.woodDark },
  { d: disc(340, 212, 5), fill: palette.gold },
];
/** Coins pass over the shield, from the phone to the wallet. */
export const intro6 = animation(
  { nm: "safe payments", op: 90 },
  halo(),
  shapes("shadow", [shadow(200, 322, 250)]),
  [0, 1, 2].flatMap((index) => {
    const start = index * 30;
    // Two rounds per coin close the loop. For start 30 they run from -60 to 30 and from 30 to 120:
    // at frame 0 the first has turned 120 degrees, and at frame 90 so has the second. The layer's
    // life is cut to 0 to 90, but the rotation keeps the uncut frames, since clamping them would
    // change the coin's speed.
    const rounds: [number, number][] = [
      [start - 90, start],
      [start, start + 90],
    ];
    return rounds.map(([from, to]) =>
      shapes(`coin ${from}`, coin(78, 206, 15), {
        from: Math.max(from, 0),
        until: Math.min(to, 90),
        anchor: [200, 206],
        rotation: steady([from, 0], [to, 180]),
      }),
    );
  }),
  shapes("phone", [...phone(40, 136, 82, 164), ...coin(81, 212, 18)]),
  shapes("wallet", wallet, { anchor: [316, 248], scale: swing(90, 1, [1.03, 1.05], 3) }),
  shapes(
    "shield",
    [
      ...shield(200, 214, 128, tones.green),
      stroke("M184 204L184 190C184 170 216 170 216 190L216 204", palette.white, 9),
      { d: box(173, 200, 54, 44, 8), fill: palette.white },
      ...ball(200, 218, 7, tones.green),
      { d: box(197, 220, 6, 14, 3), fill: palette.green },
    ],
    { anchor: [200, 214], scale: swing(90, 1, 1.05, 2) },
  ),
);
