import { drawing } from "../drawing";
import { limb } from "../figures";
import { palette, tones } from "../palette";
import { box, disc } from "../shapes";
import { ball, block, lines, star } from "../solids";

const hour = (turn: number, reach: number): [x: number, y: number] => [
  212 + reach * Math.sin((turn * Math.PI) / 6),
  182 - reach * Math.cos((turn * Math.PI) / 6),
];

/** A calendar whose day hasn't come yet. */
export const coming_soon = drawing(
  "0 0 320 280",
  () => [
    { d: disc(160, 136, 122), fill: palette.sky },
    { d: disc(160, 262, 104, 9), fill: palette.lavenderDark },
    ...block([72, 62, 156, 160], tones.white, 12, 30),
    { d: "M72 98L72 74Q72 62 84 62L216 62Q228 62 228 74L228 98Z", fill: palette.green },
    { d: "M198 62L216 62Q228 62 228 74L228 98L198 98Z", fill: palette.greenDark },
    ...[104, 150, 196].map((x) => ({ d: box(x - 5, 48, 10, 28, 5), fill: palette.slate })),
    ...[0, 1, 2].flatMap((row) =>
      [0, 1, 2, 3].map((day) => ({
        d: box(88 + day * 32, 114 + row * 32, 22, 20, 5),
        fill: row === 1 && day === 1 ? palette.gold : palette.paperDark,
      })),
    ),
    { d: star(131, 156, 7), fill: palette.white },
    ...ball(212, 182, 50, tones.green),
    { d: disc(212, 182, 38), fill: palette.white },
    ...[0, 3, 6, 9].map((turn) => ({ d: limb(...hour(turn, 34), ...hour(turn, 29), 4), fill: palette.slate })),
    { d: limb(212, 182, ...hour(10, 17), 6), fill: palette.slate },
    { d: limb(212, 182, ...hour(1.5, 25), 5), fill: palette.red },
    { d: disc(212, 182, 5), fill: palette.slateDark },
    ...lines(88, 208, [44], palette.paperDark, 6, 4),
  ],
  { width: 320, height: 280 },
);
