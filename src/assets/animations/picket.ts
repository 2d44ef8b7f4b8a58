/*
 * Shows an officer with a clipboard beside a checklist whose rows are ticked in turn while a clock
 * hand goes round once. The hand's full turn takes 90 frames, the length of the loop, so it ends
 * where it began. The ticks start at frames 8, 22 and 36 and are gone by 86.
 */
import { palette, tones } from "../palette";
import { disc, place, type Shape } from "../shapes";
import { block } from "../solids";
import { actor } from "./actor";
import { animation, shapes } from "./lottie";
import { keys, steady } from "./motion";
import { bar, halo, shadow, sheet, stroke, tick } from "./scenery";

/**
 * Shared by the officer, the clipboard and the shadow. The clipboard is drawn in the officer's own
 * units and placed with the same three values; a change to one copy would pull it out of the
 * hands.
 */
const [x, y, size] = [66, 96, 1.16];
const rows = [182, 220, 258];
const list: Shape[] = [
  ...sheet(200, 138, 138, 158),
  ...rows.flatMap((row) => [bar(256, row - 5, 60), { d: disc(228, row, 13), fill: palette.paper }]),
  ...block([244, 128, 50, 20], tones.slate, 6, 16),
];
const clipboard: Shape[] = [
  ...block([32, 94, 36, 44], tones.wood, 3, 10),
  { d: "M36 100L64 100L64 134L36 134Z", fill: palette.white },
  ...[107, 115, 123].map((row) => bar(40, row, 20, palette.paperDark, 3)),
  ...block([43, 91, 14, 7], tones.slate, 2, 4),
];

export default animation(
  { nm: "picket", op: 90 },
  halo(),
  shapes("clock", [
    { d: disc(276, 84, 32), fill: palette.blue },
    { d: disc(276, 84, 24), fill: palette.white },
    stroke("M276 84L288 84", palette.slate, 5),
  ]),
  shapes("minute hand", [stroke("M276 84L276 68", palette.slate, 4)], {
    anchor: [276, 84],
    rotation: steady([0, 0], [90, 360]),
  }),
  shapes("shadow", [shadow(x + 50 * size, 338, 120)]),
  actor("officer", { head: "black cap", wear: "shirt", outfit: tones.blue, glasses: true }, [[0, "hold"]], {
    at: [x, y],
    size,
    length: 90,
  }),
  shapes("clipboard", place(clipboard, x, y, size), { parent: "officer" }),
  shapes("list", list),
  rows.map((row, index) =>
    shapes(`tick ${index}`, [{ d: disc(228, row, 13), fill: palette.greenLight }, tick(228, row, 16, palette.white)], {
      anchor: [228, row],
      scale: keys([8 + index * 14, 0], [16 + index * 14, 1.2], [22 + index * 14, 1], [78, 1], [86, 0]),
    }),
  ),
);
