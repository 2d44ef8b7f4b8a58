/*
 * Draws two small pictures, each as one list of shapes in an 80 by 80 view box handed to
 * `drawing`. The lists run from back to front, so a speech bubble's lines come after the white
 * disc they are written on.
 */
import { drawing } from "../drawing";
import { bust } from "../figures";
import { palette, tones } from "../palette";
import { disc, place, poly } from "../shapes";
import { lines } from "../solids";
import { book, openBook } from "./things";

/**
 * Half the view box on both sides, so the proportions hold.
 */
const size = { width: 40, height: 40 };

/** An ustadz who answers. */
export const TanyaUstadz = drawing(
  "0 0 80 80",
  () => [
    ...place(bust({ head: "white cap", beard: true, outfit: tones.green }), 0, 20, 0.6),
    { d: disc(59, 21, 20, 16), fill: palette.white },
    { d: poly([46, 30], [58, 34], [42, 44]), fill: palette.white },
    ...lines(48, 14, [22, 22, 13], palette.goldDark, 6, 3),
  ],
  size,
);

/** Books, one of them open. */
export const PustakaIlmu = drawing(
  "0 0 80 80",
  () => [...book(10, 66, 60, 11, tones.blue), ...book(15, 55, 52, 11, tones.red), ...openBook(40, 54, 64, tones.gold)],
  size,
);
