/*
 * Draws four icons of people from portraits and adds the things that mark their roles. Two of them
 * go through `featureIcon`; the other two call `drawing` themselves because they treat the
 * caller's colours differently. The teacher and the digits are made once at load and look the same
 * whatever colours are passed. `mortarboard` is also placed on whole figures in the illustrations,
 * so a change to its coordinates shifts the caps there too.
 */
import { darken } from "../../../helpers/colour";
import { drawing } from "../../drawing";
import { limb } from "../../figures";
import { palette, type Tone, tones } from "../../palette";
import { box, disc, poly, type Shape } from "../../shapes";
import { ball, block, plus } from "../../solids";
import { BOX, badge, featureIcon, ground, groundColour, portrait } from "../feature";

/** A graduate's cap, for a face that is 21 wide and has its brow at 23. */
export const mortarboard = (main: Tone, accent: Tone): Shape[] => [
  { d: "M25.6 17L47.6 17L47.6 25.5C41 22.5 32 22.5 25.6 25.5Z", fill: main[1] },
  { d: poly([36.65, 7.5], [59, 16], [36.65, 24.5], [14.3, 16]), fill: main[0] },
  { d: poly([36.65, 7.5], [59, 16], [36.65, 24.5]), fill: main[1] },
  { d: limb(36.65, 16, 54, 19, 1.6) + limb(54, 19, 54, 28, 1.6), fill: accent[0] },
  ...ball(54, 30, 2.8, accent),
];

/**
 * The cap follows the portrait so that it covers the top of the hair.
 */
export const AlumniIcon = featureIcon(({ main, accent }) => [
  ...portrait({ head: "hair", outfit: main }, 36.65, 64, 0.58),
  { d: poly([27, 46], [36.65, 61], [46.3, 46], [42.5, 44.6], [36.65, 54], [30.8, 44.6]), fill: accent[0] },
  ...mortarboard(main, accent),
]);

/**
 * The plus is centred on 56, 52 because `badge` draws its seal there and doesn't move the mark.
 */
export const PPDBIcon = featureIcon(({ main }) => [
  ...portrait({ head: "black cap", outfit: main }, 36.65, 63, 0.6),
  ...badge({ d: plus(56, 52, 6.4, 3.6), fill: palette.white }),
]);

/**
 * x, y is the middle of the upper edge, and each half reaches 5 to its side.
 */
const moustache = (x: number, y: number): Shape => ({
  d:
    `M${x} ${y}C${x - 1.5} ${y - 1.4} ${x - 4} ${y - 0.6} ${x - 5} ${y + 2}C${x - 3} ${y + 2.6} ${x - 1} ${y + 2.2} ${x} ${y + 1.2}` +
    `C${x + 1} ${y + 2.2} ${x + 3} ${y + 2.6} ${x + 5} ${y + 2}C${x + 4} ${y - 0.6} ${x + 1.5} ${y - 1.4} ${x} ${y}Z`,
  fill: "#231916",
});

export const PerwalianIcon = drawing(BOX, ({ color, colorSecondary }) => {
  // Unlike `tone`, this takes the caller's colour as it is, without `rewrite`, and darkens it by 5
  // instead of 8.
  const shirt = (colour: string | undefined, without: Tone): Tone => (colour ? [colour, darken(colour, 5)] : without);
  const person = (outfit: Tone, x: number, y: number, scale: number) =>
    portrait({ head: "hair", outfit }, x, y, scale, {
      [palette.hair]: palette.lavender,
      [palette.hairDark]: palette.lavenderDark,
    });
  // The two at the back come before the one in front, who overlaps them. The moustaches repeat the
  // x values 19 and 54.3, so they have to move along with those two people.
  return [
    ground(groundColour(colorSecondary)),
    ...person(shirt(color, tones.green), 19, 48, 0.42),
    ...person(shirt(color, tones.green), 54.3, 48, 0.42),
    ...person(shirt(colorSecondary, tones.gold), 36.65, 67, 0.5),
    moustache(19, 26.5),
    moustache(54.3, 26.5),
  ];
});

const SUIT = "#3f3b3a";
/**
 * Jacket and sleeve share one flat colour, so the raised arm merges with the body without an edge.
 * The hand comes before the sleeve, which covers the wrist.
 */
const teacher = [
  ...portrait({ head: "hair", outfit: [SUIT, SUIT] }, 20, 57, 0.345, {
    [palette.skin]: "#fad1b5",
    [palette.skinDark]: "#f6b894",
    [palette.hairDark]: palette.hair,
  }),
  { d: poly([16.8, 44.2], [23.2, 44.2], [20, 54]), fill: "#e6e9ee" },
  { d: poly([16.8, 44.2], [20, 54], [20, 59], [13.6, 46]), fill: "#727171" },
  { d: poly([23.2, 44.2], [20, 54], [20, 59], [26.4, 46]), fill: "#727171" },
  { d: disc(40.6, 37.6, 2.6) + limb(40.6, 37.6, 43.4, 34.8, 1.8), fill: "#fad1b5" },
  { d: limb(28, 49.5, 38.4, 39.8, 5.6), fill: SUIT },
];

/**
 * Open lines that are stroked and not filled; they form 1, 2 and 3.
 */
const digits = [
  "M35.2 24.4L37.8 22.6L37.8 32.6",
  "M42.6 25.4C42.6 21.6 48.8 21.6 48.8 25.4C48.8 28 44.6 29.8 42.6 31.8L49.2 31.8",
  "M53.4 23.4L58.6 23.4L55.6 26.6C60.6 26.4 60 32.6 56 32.6C54.4 32.6 53.4 31.8 52.8 30.8",
];

/**
 * Appending `aa` adds an alpha of 170 out of 255, about two thirds, to the board's colour. That
 * works for a colour of six hex digits: #3f3b3a becomes #3f3b3aaa, whereas a colour name or rgb()
 * would turn into an invalid value. The incoming `ground` is renamed because the function `ground`
 * is called just below.
 */
export const MengajarIcon = drawing(
  BOX,
  ({ color = palette.green, ground: behind = palette.sky }) => [
    ground(behind),
    { d: box(28, 15, 37, 26, 2), fill: palette.goldDark },
    { d: "M40 15L63 15Q65 15 65 17L65 40Z", fill: palette.gold },
    { d: box(30.5, 17.5, 32, 21, 0.8), fill: `${color}aa` },
    { d: "M42.5 17.5L61.7 17.5Q62.5 17.5 62.5 18.3L62.5 37.5Z", fill: color },
    ...block([32, 41, 29, 3], [palette.goldDark, palette.gold], 1, 12),
    ...[37, 52].flatMap((x) => block([x, 12, 4, 6], [palette.lavenderDark, palette.lavender], 1, 2)),
    ...digits.map((d) => ({ d, stroke: palette.lavender, strokeWidth: 1.7 })),
    ...teacher,
  ],
  {},
);
