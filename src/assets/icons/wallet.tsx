import type { ComponentType } from "react";
import type { DrawingProps } from "../drawing";
import { limb } from "../figures";
import { palette, type Tone, tones } from "../palette";
import { disc, type Shape } from "../shapes";
import { ball, block, coin, lines, star } from "../solids";
import { featureIcon } from "./feature";

/** An arrow that points up or, with a negative length, down. */
const arrow = (x: number, y: number, length: number, fill: string): Shape => {
  const [head, foot] = [y - length / 2, y + length / 2];
  const [wing, neck, width] = [Math.abs(length) * 0.42, head + length * 0.45, Math.abs(length) * 0.16];
  return {
    d: `M${x} ${head}L${x + wing} ${neck}L${x + width} ${neck}L${x + width} ${foot}L${x - width} ${foot}L${x - width} ${neck}L${x - wing} ${neck}Z`,
    fill,
  };
};

const purse = (tone: Tone): Shape[] => [
  ...block([14, 30, 45, 29], tone, 5, 10),
  ...block([45, 39, 17, 11], tones.gold, 4, 6),
  { d: disc(51, 44.5, 2), fill: palette.white },
];

/** The pictures of the wallet's menu and of the funds under it. */
export const WalletIcons = {
  tarik_circle: featureIcon(({ main }) => [...purse(main), arrow(34, 17, -20, palette.greenLight)]),
  setor_circle: featureIcon(({ main }) => [...purse(main), arrow(34, 17, 20, palette.red)]),
  bayar: featureIcon(({ main }) => [
    ...block([23, 11, 27, 51], tones.slate, 5, 6),
    { d: "M26 17L47 17L47 54L26 54Z", fill: palette.white },
    ...[
      [29, 21],
      [38, 21],
      [29, 30],
    ].flatMap(([x = 0, y = 0]) => [
      { d: `M${x} ${y}h6v6h-6Z`, fill: main[0] },
      { d: `M${x + 2} ${y + 2}h2v2h-2Z`, fill: palette.white },
    ]),
    { d: "M38 30h2.5v2.5h-2.5ZM41.5 33.5h2.5v2.5h-2.5Z", fill: main[0] },
    ...lines(29, 41, [15, 9], main[0], 5, 2.6),
  ]),
  loket_circle: featureIcon(({ main, accent }) => [
    ...block([15, 32, 43, 29], tones.white, 3, 9),
    { d: "M21 38L42 38L42 52L21 52Z", fill: palette.blue },
    { d: "M18 52L52 52L52 56L18 56Z", fill: palette.wood },
    ...[0, 1, 2, 3, 4].map((part) => {
      const x = 11.5 + part * 10;
      return {
        d: `M${x} 20L${x + 10} 20L${x + 10} 32Q${x + 10} 38 ${x + 5} 38Q${x} 38 ${x} 32Z`,
        fill: part % 2 ? palette.white : main[0],
      };
    }),
    ...block([11.5, 15, 50, 6], accent, 2, 12),
  ]),
  iuran_pendidikan: featureIcon(({ main, accent }) => [
    { d: "M24 34L24 48Q36.6 57 49.3 48L49.3 34Z", fill: main[1] },
    { d: "M36.6 17L65 30L36.6 43L8.3 30Z", fill: main[0] },
    { d: "M36.6 17L65 30L36.6 43Z", fill: main[1] },
    { d: limb(58, 33, 58, 48, 2), fill: accent[0] },
    ...ball(58, 50, 3.4, accent),
  ]),
  uang_bekal: featureIcon(({ main }) => [
    { d: limb(29, 16, 33, 25, 3), fill: palette.woodDark },
    { d: limb(44, 16, 40, 25, 3), fill: palette.woodDark },
    { d: "M30 25L43 25C55 33 59 42 57 52Q55 60 47 60L26 60Q18 60 16 52C14 42 18 33 30 25Z", fill: main[0] },
    { d: "M38 25L43 25C55 33 59 42 57 52Q55 60 47 60L42 60C50 52 49 36 38 25Z", fill: main[1] },
    { d: "M28 23L45 23L45 27.6L28 27.6Z", fill: palette.wood },
    ...coin(34, 45, 8.6),
  ]),
  zis: featureIcon(({ main, accent }) => [
    { d: "M36.6 12C48 20 53 26 53 34L20.3 34C20.3 26 25 20 36.6 12Z", fill: accent[0] },
    { d: "M36.6 12C48 20 53 26 53 34L44 34C44 26 42 19 36.6 12Z", fill: accent[1] },
    ...block([17, 34, 39.3, 25], main, 2, 9),
    { d: "M30 59L30 48C30 44 33 42 36.6 39.6C40.3 42 43.3 44 43.3 48L43.3 59Z", fill: palette.white },
    { d: star(36.6, 27, 4.2), fill: palette.white },
  ]),
  wallet_donasi: featureIcon(({ main }) => [
    {
      d: "M36.6 40C26 32 22 27 22 21.6A7.6 7.6 0 0 1 36.6 18.4A7.6 7.6 0 0 1 51.3 21.6C51.3 27 47 32 36.6 40Z",
      fill: palette.red,
    },
    { d: "M36.6 40C44 32 45 25 42 14.6A7.6 7.6 0 0 1 51.3 21.6C51.3 27 47 32 36.6 40Z", fill: palette.redDark },
    {
      d: "M12 46Q24 40 32 46L44 46Q48 46 48 49.6Q48 53 44 53L34 53L48 53L58 45Q62 43 63.6 46.6L50 60Q48 62 44 62L12 62Z",
      fill: palette.skin,
    },
    { d: "M34 53L48 53L58 45Q62 43 63.6 46.6L50 60Q48 62 44 62L30 62Q40 60 46 55.6Z", fill: palette.skinDark },
    ...block([7.6, 43, 8, 21], main, 2, 3),
  ]),
} satisfies Record<string, ComponentType<DrawingProps>>;
