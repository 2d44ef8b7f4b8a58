import { limb } from "../src/assets/figures";
import { slab } from "../src/assets/illustrations/things";
import { palette, type Tone, tones } from "../src/assets/palette";
import { box, disc, poly, type Shape } from "../src/assets/shapes";
import { ball } from "../src/assets/solids";
import type { Pictures } from "./picture";

const white = palette.white;
const on = (tone: Tone, ...glyph: Shape[]): Shape[] => [...ball(20, 20, 20, tone), ...glyph];

/** Icons for the ways to reach the school. None of them is a company's own logo. */
const signs: Record<string, Shape[]> = {
  whatsapp: on(
    tones.green,
    { d: box(8, 9, 24, 18, 6), fill: white },
    { d: poly([12, 24], [20, 25], [12, 32]), fill: white },
    {
      d: "M14 14C13 15 13 17 15 19.5C17 22 20 23.6 22.5 23.5C24 23.4 25.6 22.4 25.6 21.4L22.6 19.2L20.8 20.4C19 19.7 17.8 18.4 17.2 16.9L18.6 15.3L16.8 12.4C15.8 12.2 14.6 13.2 14 14Z",
      fill: palette.greenDark,
    },
  ),
  gmail: [
    ...slab(2, 7, 36, 26, 4, tones.blue, 0.2),
    { d: "M2.5 10C3 8 4 7 6 7L34 7C36 7 37 8 37.5 10L22 22.5Q20 24 18 22.5Z", fill: palette.blueDark },
    { d: "M3 9C3.5 7.6 4.5 7 6 7L34 7C35.5 7 36.5 7.6 37 9L22 20Q20 21.5 18 20Z", fill: palette.sky },
  ],
  facebook: on(tones.slate),
  instagram: on(
    tones.wood,
    { d: box(9, 13, 22, 16, 4), fill: white },
    { d: box(15, 10, 10, 6, 2), fill: white },
    { d: disc(20, 21, 5.5), fill: palette.woodDark },
    { d: disc(20, 21, 3), fill: white },
    { d: disc(28, 16.2, 1.2), fill: palette.woodDark },
  ),
  youtube: on(tones.red, {
    d: "M15 12.5C15 11.2 16.3 10.5 17.4 11.2L28.6 18.4C29.7 19.2 29.7 20.8 28.6 21.6L17.4 28.8C16.3 29.5 15 28.8 15 27.5Z",
    fill: white,
  }),
  web: on(
    tones.blue,
    { d: disc(20, 20, 11.5), stroke: white, strokeWidth: 2.2 },
    { d: disc(20, 20, 5.2, 11.5), stroke: white, strokeWidth: 2 },
    { d: box(8.5, 19, 23, 2), fill: white },
  ),
  tiktok: on(
    tones.hair,
    { d: disc(15.5, 27, 4, 3.4), fill: white },
    { d: disc(26.5, 24.5, 4, 3.4), fill: white },
    { d: poly([17, 12], [30.5, 8.5], [30.5, 12.5], [17, 16]), fill: white },
    { d: box(17, 12, 2.5, 15), fill: white },
    { d: box(28, 9.5, 2.5, 15), fill: white },
  ),
  maps: on(
    tones.leaf,
    {
      d: "M20 33C14 25.5 11 21.5 11 17C11 11.5 15 8 20 8C25 8 29 11.5 29 17C29 21.5 26 25.5 20 33Z",
      fill: palette.red,
    },
    { d: "M20 8C25 8 29 11.5 29 17C29 21.5 26 25.5 20 33C24 24 25 14 20 8Z", fill: palette.redDark },
    { d: disc(20, 17, 3.8), fill: white },
  ),
  twitter: on(
    tones.gold,
    {
      d: "M10 18C10 26 14 30 20 30C26 30 30 26 30 20L33 17L30 16C29 12.5 27 11 24.5 11C21.5 11 19.5 13 19.5 16C19.5 19 15 20 10 18Z",
      fill: white,
    },
    { d: "M14 21.5C18 22.5 21.5 21.5 23.5 19.5C24.5 24 20 27 16 26Z", fill: palette.paperDark },
    { d: disc(25.5, 15, 1.3), fill: palette.hairDark },
    { d: limb(18, 30, 17.5, 33, 1.5), fill: palette.woodDark },
    { d: limb(22, 30, 22.5, 33, 1.5), fill: palette.woodDark },
  ),
};

export const contact: Pictures = Object.fromEntries(
  Object.entries(signs).map(([name, shapes]) => [
    `src/assets/icons/contact/${name}.png`,
    {
      box: [40, 40],
      scale: 3,
      shapes,
      words: name === "facebook" ? [{ text: "f", x: 20, y: 29, size: 27, fill: white }] : [],
    },
  ]),
);
