/*
 * Builds a looping scene in which a magnifying glass searches a sheet of paper, with a sad face in
 * its lens. The face and the blink name the glass as their parent, so one set of `shift` keys
 * moves all three. The blink covers the eyes with lens-coloured discs at frames 24 and 54, both
 * inside a pause.
 */
import { palette, tones } from "../palette";
import { disc, type Shape } from "../shapes";
import { animation, shapes } from "./lottie";
import { keys, steps } from "./motion";
import type { Point } from "./path";
import { bar, halo, shadow, sheet, stroke } from "./scenery";

const lines = [0, 1, 2, 3, 4].map((row) => bar(134, 126 + row * 32, row % 2 ? 92 : 126));
const glass: Shape[] = [
  stroke("M226 236L268 278", tones.wood[1], 20),
  { d: disc(190, 200, 58), fill: palette.slate },
  { d: disc(190, 200, 46), fill: palette.sky },
  { d: "M158 190C162 174 174 166 188 166C176 172 168 180 164 192Z", fill: palette.white },
];
// The magnifying glass finds a sad face.
const face = [
  stroke("M174 222Q190 206 206 222", palette.slate, 6),
  { d: disc(176, 194, 5), fill: palette.slate },
  { d: disc(204, 194, 5), fill: palette.slate },
];
/**
 * Repeated points make the pauses: the lens centre goes from 190,200 to 152,148 at frame 18 and
 * waits there until 30. The last key returns to zero, so the loop restarts without a jump.
 */
const way: [number, Point][] = [
  [0, [0, 0]],
  [18, [-38, -52]],
  [30, [-38, -52]],
  [48, [46, -34]],
  [60, [46, -34]],
  [82, [0, 0]],
];

export default animation(
  { nm: "not found", op: 90 },
  halo(),
  shapes("shadow", [shadow(200, 322, 190)]),
  shapes("sheet", [...sheet(110, 86, 180, 226, 34), ...lines]),
  shapes("glass", glass, { shift: keys(...way) }),
  shapes("face", face, { parent: "glass" }),
  shapes(
    "blink",
    [
      { d: disc(176, 194, 6.5), fill: palette.sky },
      { d: disc(204, 194, 6.5), fill: palette.sky },
    ],
    {
      parent: "glass",
      opacity: steps([0, 0], [24, 1], [27, 0], [54, 1], [57, 0]),
    },
  ),
);
