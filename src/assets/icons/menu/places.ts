/*
 * Draws three buildings and a bus, each on the round ground. Three icons take their tones from the
 * caller through `featureIcon`, while the patrol icon uses the theme's colours. The order of the
 * shapes does much of the work: later ones hide the feet of poles and chimneys, and the bus paints
 * over itself with the ground's colour to make room for its wheels.
 */
import { drawing } from "../../drawing";
import { palette, tones } from "../../palette";
import { box, disc, poly, type Shape } from "../../shapes";
import { ball, block, tick } from "../../solids";
import { BOX, featureIcon, ground } from "../feature";

/** A triangle with the light on its left. */
const gable = (
  left: number,
  right: number,
  foot: number,
  top: number,
  [light, dark]: readonly [string, string],
): Shape[] => {
  // The light triangle spans the full width and the dark half is painted over it, so no gap can
  // open along the middle. For 22.5 and 50.8 the middle is 36.65, the centre of the disc.
  const middle = (left + right) / 2;
  return [
    { d: poly([left, foot], [middle, top], [right, foot]), fill: light },
    { d: poly([middle, foot], [middle, top], [right, foot]), fill: dark },
  ];
};

/**
 * The flagpole runs down to y 21 and comes before the gable, whose top at 18 hides its foot. The
 * gable overhangs the middle block by 3.5 on both sides.
 */
export const KampusIcon = featureIcon(({ main, accent }) => [
  ...block([11, 35, 51.3, 21], tones.white, 0, 8),
  { d: box(9, 32, 55.3, 4.6, 1.4), fill: main[0] },
  ...[15, 50.5].flatMap((x) => [
    { d: box(x, 41, 3.2, 8, 1), fill: palette.blue },
    { d: box(x + 4.8, 41, 3.2, 8, 1), fill: palette.blueDark },
  ]),
  { d: box(35.9, 9, 1.5, 12), fill: palette.slateDark },
  { d: "M37.4 9L46 11.4L37.4 14Z", fill: accent[0] },
  ...block([26, 28, 21.3, 28], tones.lavender, 0, 6),
  ...gable(22.5, 50.8, 29, 18, main),
  { d: "M31.6 56L31.6 45Q31.6 39.6 36.65 39.6Q41.7 39.6 41.7 45L41.7 56Z", fill: main[0] },
  { d: disc(36.65, 34.4, 2.6), fill: accent[0] },
  { d: box(9, 55, 55.3, 3.6, 1.4), fill: palette.slate },
]);

/**
 * The awning comes last so that it hangs over the top of the wall. Its scallops reach down to
 * about y 34 and stay clear of the window and door, which start at 37.
 */
export const KopontrenIcon = featureIcon(({ main, accent }) => [
  ...block([15, 30, 43.3, 28], tones.white, 1, 7),
  { d: box(19.5, 37, 17, 13, 1.5), fill: palette.blue },
  { d: "M30 37L35 37Q36.5 37 36.5 38.5L36.5 48.5Q36.5 50 35 50L24 50Z", fill: palette.blueDark },
  ...block([41, 37, 11, 21], accent, 1.5, 4),
  ...Array.from({ length: 5 }, (_, stripe): Shape => {
    // Stripes are 8 wide at the top and 10 at the bottom, so the awning spreads towards the
    // viewer. The tops run from 16.65 to 56.65 and the bottoms from 11.65 to 61.65, both centred
    // on 36.65. Even stripes are coloured, and the last one, stripe 4, takes the shaded tone.
    const [x, top] = [11.65 + stripe * 10, 16.65 + stripe * 8];
    const fill = stripe % 2 ? palette.lavender : stripe > 3 ? main[1] : main[0];
    return { d: `M${top} 15L${top + 8} 15L${x + 10} 29C${x + 10} 35.6 ${x} 35.6 ${x} 29Z`, fill };
  }),
]);

/**
 * The chimney comes first, so the wall and the roof hide its lower part. The roof follows the
 * shield and covers the upper edge of the pale band, which remains as a shadow beneath it.
 */
export const PatrolIcon = drawing(
  BOX,
  ({ colors: { primary, primaryLight, primaryLightest } }) => [
    ground(primaryLightest),
    ...block([47, 15, 7, 16], [palette.gold, palette.goldDark], 0, 3),
    { d: "M17 34L36.65 17L56.3 34L56.3 57Q56.3 59 54.3 59L19 59Q17 59 17 57Z", fill: palette.paper },
    { d: "M45 24L56.3 34L56.3 57Q56.3 59 54.3 59L45 59Z", fill: palette.paperDark },
    { d: poly([17, 35], [36.65, 18], [56.3, 35], [56.3, 41], [36.65, 24], [17, 41]), fill: palette.paperDark },
    {
      d: "M36.65 28C40 31 44 32 48 32C48.6 43 45 51 36.65 55C28.3 51 24.7 43 25.3 32C29.3 32 33.3 31 36.65 28Z",
      fill: primary,
    },
    { d: "M36.65 28C40 31 44 32 48 32C48.6 43 45 51 36.65 55Z", fill: primaryLight },
    tick(36.65, 41, 12, palette.paper),
    { d: "M36.65 10.5L62 32.4L58.8 36L36.65 17L14.5 36L11.3 32.4Z", fill: palette.gold },
    { d: "M36.65 10.5L62 32.4L58.8 36L36.65 17Z", fill: palette.goldDark },
  ],
  {},
);

/**
 * The discs of radius 7.6 have the ground's own colour and look like wheel arches cut out of the
 * body, leaving a gap of 1.6 around each wheel of radius 6. They have to use the same colour as
 * the ground, or they would show as rings. The wheels are centred on y 52, the lower edge of the
 * body.
 */
export const BusIcon = featureIcon(({ main, accent, ground: behind }) => [
  ...block([9, 20, 55.3, 32], main, 6, 7),
  ...[14, 26, 38].map((x) => ({ d: box(x, 25.5, 9.6, 10.5, 1.8), fill: palette.sky })),
  { d: "M50.4 25.5L59 25.5Q61.4 25.5 61.8 28L63 36L50.4 36Z", fill: palette.sky },
  { d: box(9, 40, 55.3, 3.4), fill: accent[0] },
  { d: box(60.3, 45, 4, 3.4, 1), fill: palette.lavender },
  ...[22, 51].flatMap((x) => [
    { d: disc(x, 52, 7.6), fill: behind },
    ...ball(x, 52, 6, tones.hair),
    { d: disc(x, 52, 2.4), fill: palette.lavender },
  ]),
]);
