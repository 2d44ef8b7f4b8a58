import { box, disc, place, type Shape } from "../src/assets/shapes";
import { app_name, colors } from "../src/settings/app/institution.json";
import type { Pictures } from "./picture";

const { primary, secondary } = colors;

/**
 * The logo: an open book in the shape of a mosque's dome, in a box of 100 by 100. A small logo leaves out the book's
 * cover.
 */
const mark = (left: string, right: string, small = false): Shape[] => {
  const pages = small ? 93 : 85;
  const half = (at: (x: number) => number) => {
    const p = (x: number, y: number) => `${at(x)} ${y}`;
    return (
      `M${p(47.5, pages)}C${p(37, pages - 10)} ${p(23, pages - 13)} ${p(9, pages - 12)}` +
      `L${p(9, 55)}C${p(9, 33)} ${p(42, 30)} ${p(47.5, 5)}Z` +
      (small
        ? ""
        : `M${p(47.5, 97)}C${p(37, 87)} ${p(23, 84)} ${p(9, 85)}L${p(9, 78)}C${p(23, 77)} ${p(37, 80)} ${p(47.5, 90)}Z`)
    );
  };
  return [
    { d: half((x) => x), fill: left },
    { d: half((x) => 100 - x), fill: right },
  ];
};

/** A mosque seen from far away, in one colour: its base line is at y = 0 and its middle at x = 0. */
const farMosque = (fill: string): Shape[] =>
  [
    "M0 -64C2 -56 22 -52 22 -36C22 -33 21 -31 20 -29L-20 -29C-21 -31 -22 -33 -22 -36C-22 -52 -2 -56 0 -64Z",
    box(-30, -30, 60, 32),
    ...[-42, 42].flatMap((x) => [
      box(x - 3, -58, 6, 60),
      box(x - 5, -46, 10, 3),
      `M${x} ${-70}C${x + 1} ${-65} ${x + 5} ${-64} ${x + 5} ${-58}L${x - 5} ${-58}C${x - 5} ${-64} ${x - 1} ${-65} ${x} ${-70}Z`,
    ]),
  ].map((d) => ({ d, fill }));

/** An evening sky behind white text: dark on the left, and with all other shapes in the lower half. */
const dusk: Shape[] = [
  // The glow above the horizon: each disc is a little lighter than the one around it.
  { d: disc(262, 150, 250, 190), fill: "#41556a" },
  { d: disc(262, 150, 186, 136), fill: "#4b6177" },
  { d: disc(262, 150, 128, 90), fill: "#586f85" },
  { d: disc(262, 150, 76, 52), fill: "#667d92" },
  { d: "M176 50C168 64 176 82 194 83C184 90 164 86 161 69C159 59 166 51 176 50Z", fill: "#d6d09a" },
  ...[
    [34, 26],
    [96, 14],
    [140, 34],
    [214, 22],
    [318, 66],
    [246, 62],
    [70, 76],
  ].map(([x = 0, y = 0]) => ({ d: disc(x, y, 1.1), fill: "#a9b7c2" })),
  { d: "M0 168C60 130 120 142 180 160C240 136 320 134 390 158L390 220L0 220Z", fill: "#465b70" },
  ...place(farMosque("#3a4d61"), 318, 172, 0.78),
  ...place(farMosque("#34475a"), 196, 178, 0.5),
  { d: "M0 182C70 156 150 172 220 178C290 166 340 168 390 176L390 220L0 220Z", fill: "#2f4053" },
];

/** The folder of the institution that a build serves. */
export const institutionFolder = "src/settings/app";

/** The pictures of the made-up institution. */
export const brand: Pictures = {
  [`${institutionFolder}/logo.png`]: {
    box: [100, 100],
    scale: 4,
    shapes: place(mark(primary, secondary), 8, 6.5, 0.84),
  },
  [`${institutionFolder}/logo_white.png`]: { box: [100, 100], scale: 5, shapes: mark("#ffffff", "#ffffff") },
  [`${institutionFolder}/logo_horizontal.png`]: {
    box: [300, 60],
    scale: 2,
    shapes: place(mark(primary, secondary), 36, 0, 0.6),
    words: [{ text: app_name, x: 181, y: 46, size: 52, fill: primary }],
  },
  [`${institutionFolder}/bg.png`]: { box: [390, 220], scale: 3, shapes: dusk, ground: "#394c60" },
  [`${institutionFolder}/icon.png`]: {
    box: [100, 100],
    scale: 10.24,
    shapes: place(mark("#ffffff", secondary), 18, 17, 0.64),
    ground: primary,
  },
  [`${institutionFolder}/icon_android.png`]: {
    box: [100, 100],
    scale: 10.24,
    shapes: place(mark("#ffffff", secondary), 27, 26.5, 0.46),
    ground: primary,
  },
  [`${institutionFolder}/splash.png`]: {
    box: [100, 100],
    scale: 10.24,
    shapes: place(mark(primary, secondary), 20, 20, 0.6),
  },
  [`${institutionFolder}/favicon.png`]: { box: [100, 100], scale: 0.48, shapes: mark(primary, secondary, true) },
  [`${institutionFolder}/notification.png`]: {
    box: [100, 100],
    scale: 0.96,
    shapes: place(mark("#ffffff", "#ffffff", true), 8, 8, 0.84),
  },
};
