import { figure, type Person } from "../figures";
import { palette } from "../palette";
import { disc, place, type Shape } from "../shapes";
import { mosque, ring, tree } from "./things";

/** A map's pin; x and y are its tip. */
const pin = (x: number, y: number, size: number): Shape[] => {
  const at = (dx: number, dy: number) => `${x + dx * size} ${y + dy * size}`;
  return [
    {
      d: `M${at(0, 0)}C${at(-0.28, -0.36)} ${at(-0.36, -0.5)} ${at(-0.36, -0.68)}C${at(-0.36, -0.88)} ${at(-0.2, -1)} ${at(0, -1)}C${at(0.2, -1)} ${at(0.36, -0.88)} ${at(0.36, -0.68)}C${at(0.36, -0.5)} ${at(0.28, -0.36)} ${at(0, 0)}Z`,
      fill: palette.red,
    },
    {
      d: `M${at(0, 0)}C${at(0.22, -0.4)} ${at(0.26, -0.76)} ${at(0, -1)}C${at(0.2, -1)} ${at(0.36, -0.88)} ${at(0.36, -0.68)}C${at(0.36, -0.5)} ${at(0.28, -0.36)} ${at(0, 0)}Z`,
      fill: palette.redDark,
    },
    { d: disc(x, y - size * 0.66, size * 0.15), fill: palette.white },
  ];
};

/** A folded map in a box of 100 by 100. */
export const map: Shape[] = [
  { d: "M6 38L35 28L35 84L6 94Z", fill: palette.leaf },
  { d: "M35 28L65 38L65 94L35 84Z", fill: palette.leafLight },
  { d: "M65 38L94 28L94 84L65 94Z", fill: palette.leaf },
  { d: "M6 70L35 58L35 66L6 78Z", fill: palette.gold },
  { d: "M35 58L65 74L65 82L35 66Z", fill: palette.gold },
  { d: "M65 74L94 56L94 64L65 82Z", fill: palette.gold },
  { d: "M74 35L94 28L94 44L82 50Z", fill: palette.blue },
  { d: disc(50, 68, 11, 3.6), fill: palette.greenDark, opacity: 0.3 },
  ...pin(50, 68, 58),
];

/** Somebody who stands outside the circle around the school, in a box of 320 by 160. */
export const outside = (person: Person): Shape[] => [
  { d: disc(122, 116, 112, 38), fill: palette.leafLight },
  { d: disc(122, 116, 92, 30), fill: palette.leaf },
  // The border of the allowed area, in dashes.
  ...Array.from(
    { length: 24 },
    (_, dash): Shape => ({
      d: ring(0, 0, 104, 98, dash * 15, dash * 15 + 8),
      fill: palette.green,
      at: [122, 116, 1, 0.335],
    }),
  ),
  ...tree(60, 122, 46),
  ...tree(186, 120, 40),
  ...place(mosque(), 72, 32, 1),
  { d: disc(272, 148, 34, 7), fill: palette.paperDark },
  ...place(figure(person), 238, 6, 0.68),
  ...pin(229, 62, 42),
];
