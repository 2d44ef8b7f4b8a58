import { lighten, rewrite } from "../../../helpers/colour";
import { drawing } from "../../drawing";
import { limb } from "../../figures";
import { palette, tones } from "../../palette";
import { box, disc, place, type Shape } from "../../shapes";
import { ball, block, palm, plus, star } from "../../solids";
import { featureIcon, tone } from "../feature";

export const CateringIcon = featureIcon(({ main, accent }) => [
  ...ball(36.65, 19, 4.4, accent),
  { d: "M12.6 50C12.6 33 23 22 36.65 22C50.3 22 60.7 33 60.7 50Z", fill: main[0] },
  { d: "M36.65 22C50.3 22 60.7 33 60.7 50L51 50C51 36 46 26 36.65 22Z", fill: main[1] },
  { d: "M18.6 43C20 35 24.6 30 30 28C26.4 32 24 36.6 23 43Z", fill: palette.white, opacity: 0.35 },
  ...block([7.6, 49, 58, 6], tones.white, 3, 14),
]);

export const KesehatanIcon = featureIcon(({ main, accent }) => [
  {
    d: "M27 25L27 20Q27 15 32 15L41.3 15Q46.3 15 46.3 20L46.3 25L42 25L42 21Q42 19 40 19L33.3 19Q31.3 19 31.3 21L31.3 25Z",
    fill: accent[1],
  },
  ...block([12, 23, 49.3, 34], main, 6, 9),
  { d: disc(36.65, 40, 12), fill: palette.white },
  { d: plus(36.65, 40, 7.6, 5.2), fill: palette.greenLight },
]);

const bubble = "M6 0L30 0Q36 0 36 6L36 18Q36 24 30 24L15 24L7 31L8 24L6 24Q0 24 0 18L0 6Q0 0 6 0Z";

export const KonselingIcon = featureIcon(({ main, accent }) => [
  ...place([{ d: bubble, fill: accent[0] }], 62, 13, 0.92, true),
  ...place(
    [
      { d: bubble, fill: main[0] },
      { d: "M27 0L30 0Q36 0 36 6L36 18Q36 24 30 24L27 24Z", fill: main[1] },
      ...[9, 18, 27].map((x) => ({ d: disc(x, 12, 2.7), fill: palette.white })),
    ],
    11.4,
    29,
  ),
]);

export const LaundryIcon = featureIcon(({ main, accent }) => [
  ...block([17, 10.5, 39.3, 50], main, 5, 7),
  { d: box(21, 15, 13, 5, 1.6), fill: palette.lavender },
  ...[41, 48].map((x) => ({ d: disc(x, 17.5, 2.6), fill: accent[0] })),
  { d: disc(36.65, 41, 15.4), fill: palette.lavender },
  { d: disc(36.65, 41, 11.6), fill: palette.sky },
  {
    d: "M25.1 42C29 39 32 39 36 41.6C40 44.4 44 44 48.2 41C48.2 48 43 52.6 36.65 52.6C30.3 52.6 25.1 48 25.1 42Z",
    fill: palette.blue,
  },
  ...[
    [32, 36, 2.2],
    [39, 34.4, 3],
    [42.6, 39, 1.5],
  ].map(([x = 0, y = 0, r = 0]) => ({ d: disc(x, y, r), fill: palette.white })),
]);

export const PrestasiIcon = featureIcon(({ main, accent }) => [
  { d: "M25 40L36 44L31 63L25.6 57.6L18.4 59.4Z", fill: main[0] },
  { d: "M48.3 40L37.3 44L42.3 63L47.7 57.6L54.9 59.4Z", fill: main[1] },
  { d: star(36.65, 29.4, 20.5, 12, 0.88), fill: main[0] },
  ...ball(36.65, 29.4, 13.6, accent),
  { d: star(36.65, 29.8, 9.4), fill: palette.white },
]);

export const WalletIcon = drawing("0 0 32 28", ({ color, colorSecondary }) => {
  const [main, accent] = [tone(color, tones.green), tone(colorSecondary, tones.gold)];
  return [
    { d: "M5 9L22.6 1.6Q24.6 0.8 25.4 2.8L28 9Z", fill: accent[0] },
    ...block([1, 6.5, 27.6, 20.5], main, 4, 5),
    ...block([19, 12.4, 12, 8.6], accent, 4.3, 4),
    { d: disc(23.4, 16.7, 1.8), fill: main[0] },
  ];
});

const ear = [0, 1, 2].flatMap((row) =>
  [-1, 1].map((way) => {
    const [x, y] = [50 + way * 1.4, 48 - row * 7.4];
    return `M${x} ${y}C${x} ${y - 5} ${x + way * 3} ${y - 8} ${x + way * 7.4} ${y - 8.6}C${x + way * 8} ${y - 4} ${x + way * 5} ${y - 0.4} ${x} ${y}Z`;
  }),
);

export const ZakatIcon = drawing("0 0 1186 1186", ({ color }) => {
  const sack = lighten(color, 10);
  const shapes: Shape[] = [
    { d: disc(50, 50, 50), fill: lighten(color, 70) },
    {
      d: "M42 13C39 8 61 8 58 13L55 20C68 26 74 37 73 48C72 59 64 64 50 64C36 64 28 59 27 48C26 37 32 26 45 20Z",
      fill: sack,
    },
    {
      d: "M58 13L55 20C68 26 74 37 73 48C72 59 64 64 50 64C64 57 67 34 52 20L54 10.4C57 10.4 59.4 11.4 58 13Z",
      fill: rewrite(color),
    },
    { d: box(43, 18.4, 14, 3, 1.5), fill: "white" },
    {
      d: [...ear, limb(50, 30, 50, 56, 1.8), "M50 32C47 29 47 25.6 50 22.6C53 25.6 53 29 50 32Z"].join(""),
      fill: "white",
    },
    ...palm,
  ];
  return place(shapes, 0, 0, 11.86);
});
