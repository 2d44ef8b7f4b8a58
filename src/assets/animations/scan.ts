/*
 * Sweeps a red beam over an identity card inside a pulsing frame. The beam and the frame both
 * swing over 75 frames, the length of the scene. The beam's line starts at 112, just above the
 * card, and a shift of 178 takes it to the card's bottom edge at 290.
 */
import { bust } from "../figures";
import { palette, tones } from "../palette";
import { box, disc, place, type Shape } from "../shapes";
import { block } from "../solids";
import { animation, shapes } from "./lottie";
import { swing } from "./motion";
import { bar, halo, shadow, stroke } from "./scenery";

const stripes = [5, 3, 8, 3, 5, 10, 3, 6, 3, 8, 4, 10, 3, 5, 8, 4, 3, 8];
/**
 * Running left edge of the next stripe, advanced inside the `map` below, so the stripes have to be
 * built in order. The first is 5 wide with a gap of 3, which puts the second at 126.
 */
let x = 118;
const code: Shape[] = stripes.map((width, index) => {
  const stripe = { d: box(x, 232, width, 40), fill: palette.hairDark };
  x += width + (index % 3 ? 4 : 3);
  return stripe;
});

const card: Shape[] = [
  ...block([96, 116, 208, 174], tones.white, 16, 22),
  { d: "M96 148L96 132C96 123 103 116 112 116L288 116C297 116 304 123 304 132L304 148Z", fill: palette.green },
  { d: box(114, 160, 58, 62, 6), fill: palette.sky },
  ...place(bust({ head: "white cap", outfit: tones.green, detail: false }), 114, 164, 0.58),
  bar(186, 166, 88, palette.slate, 9),
  bar(186, 186, 66),
  bar(186, 206, 76),
  ...code,
];
const corner = "M70 128L70 108Q70 92 86 92L106 92";
/**
 * The other corners mirror the first about 200,203, which is also the anchor, so the frame grows
 * evenly.
 */
const frame = [corner, "M330 128L330 108Q330 92 314 92L294 92", "M70 278L70 298Q70 314 86 314L106 314"].concat(
  "M330 278L330 298Q330 314 314 314L294 314",
);

export default animation(
  { nm: "scan", op: 75 },
  halo(),
  shapes("shadow", [shadow(200, 330, 210)]),
  shapes("card", card),
  shapes(
    "frame",
    frame.map((d) => stroke(d, palette.green, 9)),
    { anchor: [200, 203], scale: swing(75, 1, 1.04) },
  ),
  shapes(
    "beam",
    [
      { d: disc(200, 112, 122, 12), fill: "#e94f6040" },
      { d: box(80, 109, 240, 6, 3), fill: palette.red },
    ],
    { shift: swing(75, [0, 0], [0, 178]) },
  ),
);
