/*
 * Draws six icons around books, sheets and signs, each on the round ground. Five go through
 * `featureIcon` and follow the caller's two colours, while the guest book takes its cover from the
 * theme. Shapes are listed from back to front, and shading is mostly a second, darker shape that
 * repeats part of the outline of the first.
 */
import { drawing } from "../../drawing";
import { limb } from "../../figures";
import { palette, tones } from "../../palette";
import { disc, poly, type Shape } from "../../shapes";
import { ball, block, lines, star, tick } from "../../solids";
import { BOX, featureIcon, ground } from "../feature";

/**
 * The callback reads the theme's `colors` and not the caller's `color`. The paper block reaches x
 * 58.5 and y 63 while the cover ends at 55 and 60, so a strip of pages shows at the right and
 * below.
 */
export const GuestBookIcon = drawing(
  BOX,
  ({ colors: { primary, primaryLight, primaryLightest } }) => [
    ground(primaryLightest),
    ...block([18, 14, 40.5, 49], [palette.paper, palette.paperDark], 3, 32),
    ...block([15, 12, 9, 48], [palette.gold, palette.goldDark], 3, 5),
    { d: "M20 12L52 12Q55 12 55 15L55 57Q55 60 52 60L20 60Z", fill: primary },
    { d: "M42 12L52 12Q55 12 55 15L55 57Q55 60 52 60L42 60Z", fill: primaryLight },
    ...lines(28, 49, [19, 13], palette.paper, 4.6, 2.2),
    { d: disc(37.5, 31, 12.5), fill: palette.white },
    // The jacket ends at the lower edge of the badge.
    {
      d: "M27.6 38.6C28 33 31 29.4 34 28L41 28C44 29.4 47 33 47.4 38.6C42.6 45 32.4 45 27.6 38.6Z",
      fill: palette.slate,
    },
    { d: "M41 28C44 29.4 47 33 47.4 38.6C45 41.8 41.4 43.4 37.5 43.4L37.5 36Z", fill: palette.slateDark },
    { d: poly([32.6, 27], [37.5, 23.6], [37.5, 38]), fill: "#f5f8fc" },
    { d: poly([42.4, 27], [37.5, 23.6], [37.5, 38]), fill: "#e6e9ee" },
    { d: poly([36.4, 29], [38.6, 29], [39.8, 38], [37.5, 41.4], [35.2, 38]), fill: palette.red },
    { d: poly([35.4, 25.6], [39.6, 25.6], [38.6, 29.6], [36.4, 29.6]), fill: palette.redDark },
  ],
  {},
);

/** Half of an open book; `way` is -1 for the left page and 1 for the right one. */
const page = (way: number, rise: number, reach: number, depth: number): string => {
  // Mirrors a distance from the spine at 36.65: 26 becomes 10.65 on the left page and 62.65 on the
  // right one.
  const x = (from: number) => 36.65 + way * from;
  return (
    `M${x(0)} ${rise}C${x(7)} ${rise - 6} ${x(16)} ${rise - 7} ${x(reach)} ${rise - 5}` +
    `L${x(reach)} ${rise - 5 + depth}C${x(16)} ${rise - 7 + depth} ${x(7)} ${rise - 6 + depth} ${x(0)} ${rise + depth}Z`
  );
};

/**
 * The crossed stand comes first, then the coloured cover, then the pages. The cover reaches 26
 * from the spine and the pages 23, so 3 units of cover stay visible at each side. At the outer
 * corners the cover ends at y 46 and the pages at 42.
 */
export const HafalanIcon = featureIcon(({ main, accent }) => [
  { d: limb(23, 44, 46, 61, 4.6), fill: palette.woodDark },
  { d: limb(50.3, 44, 27.3, 61, 4.6), fill: palette.wood },
  { d: page(-1, 26, 26, 25), fill: main[0] },
  { d: page(1, 26, 26, 25), fill: main[1] },
  { d: page(-1, 23, 23, 24), fill: palette.white },
  { d: page(1, 23, 23, 24), fill: palette.lavenderDark },
  { d: star(25.4, 29.4, 6.4, 8, 0.72), fill: accent[0] },
  { d: disc(25.4, 29.4, 2.4), fill: palette.white },
  ...lines(42, 23.6, [12, 12, 9], main[0], 5.2, 2),
]);

/** A sheet of paper that lies in the middle of the disc. */
const sheet = (x: number, y: number, width: number, height: number): Shape[] =>
  block([x, y, width, height], tones.white, 3, width * 0.18);

/**
 * Subtracting the height from 55 makes the bars stand on one line: heights 12, 19 and 26 give tops
 * at 43, 36 and 29. The defaults of 0 don't come into play, as all three pairs are complete.
 */
export const NilaiIcon = featureIcon(({ main, accent }) => [
  ...sheet(18, 11, 37.3, 50),
  ...lines(24, 18, [14, 9], palette.slate, 5),
  ...[
    [24, 12],
    [33, 19],
    [42, 26],
  ].flatMap(([x = 0, height = 0]) => block([x, 55 - height, 7, height], main, 1.4, 2.6)),
  { d: star(29, 35.6, 5), fill: accent[0] },
]);

/**
 * The stamp is stacked from the knob down. The neck starts at 31 inside the knob, which ends at
 * 34, and runs to 42 into the block that starts at 41, so no ground shows through the joints.
 */
export const PerizinanIcon = featureIcon(({ main, accent }) => [
  ...sheet(14, 13, 34, 46),
  ...lines(19.5, 20, [21, 21, 14], palette.paperDark, 5.6),
  tick(26, 47, 11, palette.greenLight),
  ...ball(49, 27, 7, main),
  { d: "M46 31L52 31L53 42L45 42Z", fill: main[1] },
  ...block([37, 41, 24, 9], main, 2.5, 7),
  ...block([39, 50, 20, 3.6], accent, 1, 6),
]);

/**
 * The coloured header repeats the card's corner radius of 4, otherwise it would stick out at the
 * top. The rings have their middles at 27 and 46.3, evenly around 36.65.
 */
export const PresensiIcon = featureIcon(({ main, accent }) => [
  ...block([15, 17, 43.3, 41], tones.white, 4, 8),
  { d: "M15 29L15 21Q15 17 19 17L54.3 17Q58.3 17 58.3 21L58.3 29Z", fill: main[0] },
  { d: "M50.3 17L54.3 17Q58.3 17 58.3 21L58.3 29L50.3 29Z", fill: main[1] },
  ...[25, 44.3].flatMap((x) => block([x, 12, 4, 10], accent, 2, 1.8)),
  tick(36.65, 43.4, 20, main[0]),
]);

/**
 * The darker shape reuses the right-hand edge points of the full sign, so both outlines coincide
 * there. If one is changed, the other has to follow.
 */
export const PelanggaranIcon = featureIcon(({ main, accent }) => [
  { d: "M32.6 13.4Q36.65 6.8 40.7 13.4L63 50.4Q66.4 57.4 59 57.6L14.3 57.6Q6.9 57.4 10.3 50.4Z", fill: main[0] },
  { d: "M36.65 10Q39 10.4 40.7 13.4L63 50.4Q66.4 57.4 59 57.6L50 57.6Z", fill: main[1] },
  {
    d: "M32.8 25.6Q32.8 22.4 36.65 22.4Q40.5 22.4 40.5 25.6L39 40.6Q38.6 42.6 36.65 42.6Q34.7 42.6 34.3 40.6Z",
    fill: accent[0],
  },
  { d: disc(36.65, 48.6, 3.4), fill: accent[0] },
]);
