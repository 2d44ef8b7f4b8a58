/*
 * Draws eight menu signs in a single colour, white unless the caller names another. Each sign has
 * lit outlines and, where needed, shaded ones, which are painted first at 60 percent opacity.
 * Paths are filled by the even-odd rule: a contour inside another one in the same string cuts a
 * hole, while separate strings simply lie over each other. Whether outlines are joined with + or
 * listed apart therefore changes the picture.
 */
import { drawing } from "../drawing";
import { limb } from "../figures";
import { palette } from "../palette";
import { box, disc, type Shape } from "../shapes";
import { star } from "../solids";

/** A small sign for a coloured disc of 45 points: what lies in the shade lets some of the disc's colour through. */
const sign = (lit: string[], shaded: string[] = []) =>
  drawing(
    "0 0 28 28",
    ({ color = palette.white }): Shape[] => [
      ...shaded.map((d) => ({ d, fill: color, opacity: 0.6, evenOdd: true })),
      ...lit.map((d) => ({ d, fill: color, evenOdd: true })),
    ],
    { width: 28, height: 28 },
  );

/**
 * The path runs from the tip down the right side, along the foot and up the left side. For x 14,
 * foot 14 and r 6.4 the tip is at 14 - 10.88 = 3.12 and the foot reaches from 7.6 to 20.4.
 */
const dome = (x: number, foot: number, r: number) =>
  `M${x} ${foot - r * 1.7}C${x + r * 0.2} ${foot - r * 1.2} ${x + r} ${foot - r} ${x + r} ${foot}L${x - r} ${foot}` +
  `C${x - r} ${foot - r} ${x - r * 0.2} ${foot - r * 1.2} ${x} ${foot - r * 1.7}Z`;

const beads = Array.from({ length: 11 }, (_, bead) => {
  // The half step puts bead 5 at a turn of exactly pi, so it sits at the bottom at 14, 20, where
  // the cord of the tassel begins.
  const turn = ((bead + 0.5) * 2 * Math.PI) / 11;
  return disc(14 - 9 * Math.sin(turn), 11.4 - 8.6 * Math.cos(turn), 2.1);
});

/**
 * The clock's two hands touch at x 15 but don't overlap, because an overlap would be filled in
 * again.
 */
export const IslamicMenuIcons = {
  Alarm: sign(
    [disc(14, 15, 9.4) + box(13, 9, 2, 7.2, 1) + box(15, 14.2, 4.2, 2, 1)],
    [
      limb(4.6, 7.6, 8.4, 4.4, 3.6),
      limb(23.4, 7.6, 19.6, 4.4, 3.6),
      limb(8.2, 22.6, 6.4, 25, 2),
      limb(19.8, 22.6, 21.6, 25, 2),
    ],
  ),
  Arabic: sign([
    "M17.6 6.6C14 3.4 8.6 5 8.6 8.8C8.6 10.8 9.8 12 11.4 12.6C7.4 14.2 5.4 17 5.8 20.2C6.4 25.4 14.6 27.2 21.6 23.4L20.6 20.8C15.6 23 9.6 22.4 9.2 19.2C8.8 16 12.6 13.8 19 13.4L19 10.6C15.4 10.8 12 10.6 11.9 8.8C11.8 7 14.4 6.8 16 8.6Z",
  ]),
  Calendar: sign(
    [
      "M3.6 11.4L24.4 11.4L24.4 21.4Q24.4 24.4 21.4 24.4L6.6 24.4Q3.6 24.4 3.6 21.4Z" +
        "M14.6 13.6C10.8 13 8.8 16 9.4 18.6C10 21.6 13.6 23 16.4 21C13.8 21 12.2 19.6 12.2 17.4C12.2 15.6 13.2 14.2 14.6 13.6Z" +
        star(17.2, 17, 2.4),
      box(7.6, 2.6, 2.6, 5, 1.3),
      box(17.8, 2.6, 2.6, 5, 1.3),
    ],
    ["M6.6 5.2L21.4 5.2Q24.4 5.2 24.4 8.2L24.4 10.4L3.6 10.4L3.6 8.2Q3.6 5.2 6.6 5.2Z"],
  ),
  Compass: sign(
    [disc(14, 14, 11) + disc(14, 14, 8.8), "M18.8 8L15.8 15.8L12.2 12.2Z"],
    ["M9.2 20L12.2 12.2L15.8 15.8Z"],
  ),
  Dzikir: sign(beads, [limb(14, 20.6, 14, 23, 1.6), "M12.8 22.4L15.2 22.4L16.6 27L11.4 27Z"]),
  HolyBook: sign(
    [`M13.4 6.6C10.6 4.4 6.6 4 3 4.6L3 17.4C6.6 16.8 10.6 17.2 13.4 19.4Z${star(8.2, 10.8, 2.9, 8, 0.7)}`],
    [
      "M14.6 6.6C17.4 4.4 21.4 4 25 4.6L25 17.4C21.4 16.8 17.4 17.2 14.6 19.4Z",
      limb(9, 20, 18.6, 25, 2.2),
      limb(19, 20, 9.4, 25, 2.2),
    ],
  ),
  Mosque: sign(
    [dome(14, 14, 6.4), "M7 15L21 15L21 24.4L16.4 24.4L16.4 21Q16.4 18.4 14 18.4Q11.6 18.4 11.6 21L11.6 24.4L7 24.4Z"],
    [3.8, 24.2].flatMap((x) => [dome(x, 9, 1.8), box(x - 1.4, 10, 2.8, 14.4)]),
  ),
  Praying: sign([
    disc(14, 6.8, 4),
    "M14 11.8C18.4 11.8 20.4 14.4 20.8 18.4L24 21Q26 25.4 21.6 25.4L6.4 25.4Q2 25.4 4 21L7.2 18.4C7.6 14.4 9.6 11.8 14 11.8Z" +
      limb(12, 20.4, 10.9, 15.8, 2.3) +
      limb(16, 20.4, 17.1, 15.8, 2.3),
  ]),
};
