import { drawing } from "../drawing";
import { limb } from "../figures";
import { box, disc, poly, type Shape } from "../shapes";
import { ring, sparkle } from "./things";

const white = "#ffffff";

/**
 * A drawing in the caller's colour. That may be a name such as "red", which can't be darkened, so shades are
 * half-transparent black.
 */
const inOneColour = (shapes: (color: string) => Shape[]) =>
  drawing("0 0 48 48", ({ color, colors }) => shapes(color ?? colors.primary), { width: 36, height: 36 });

const shaded = (d: string, shade: string, fill: string): Shape[] => [
  { d, fill },
  { d: shade, fill: "#000000", opacity: 0.18 },
];

const coin = (x: number, y: number, radius: number, color: string): Shape[] => [
  { d: disc(x, y, radius), fill: color },
  { d: ring(x, y, radius, radius * 0.72, 0, 180), fill: "#000000", opacity: 0.18 },
  { d: box(x - radius * 0.14, y - radius * 0.42, radius * 0.28, radius * 0.84, radius * 0.14), fill: white },
];

/** Kinds of savings and investments of the cooperative. */
export const Images = {
  pokok: inOneColour((color) => [
    ...shaded(box(5, 9, 38, 31, 4), box(32, 9, 11, 31, 4), color),
    { d: box(10, 40, 6, 4, 1) + box(32, 40, 6, 4, 1), fill: color },
    { d: disc(22, 24.5, 9), fill: white },
    { d: disc(22, 24.5, 5.5), fill: color },
    { d: limb(22, 24.5, 22, 17, 2.4) + limb(22, 24.5, 28, 28.5, 2.4) + limb(22, 24.5, 16, 28.5, 2.4), fill: white },
    { d: box(36, 18, 3, 13, 1.5), fill: white },
  ]),
  wajib: inOneColour((color) => [
    ...shaded(box(5, 8, 34, 33, 4), box(5, 8, 34, 9, 4), color),
    { d: box(9, 20, 26, 17, 2), fill: white },
    { d: box(12, 4, 4, 8, 2) + box(28, 4, 4, 8, 2), fill: color },
    {
      d:
        [0, 1, 2, 3].map((at) => box(12 + at * 5.6, 23, 3.4, 3.4, 1)).join("") +
        box(12, 29, 3.4, 3.4, 1) +
        box(17.6, 29, 3.4, 3.4, 1),
      fill: color,
    },
    { d: disc(34, 34, 11.5), fill: white },
    ...coin(34, 34, 10, color),
  ]),
  sukarela: inOneColour((color) => [
    ...shaded(
      "M24 26C14 19 11 15 11 10.5C11 6 14 3.5 17.5 3.5C20.5 3.5 23 5.5 24 8C25 5.5 27.5 3.5 30.5 3.5C34 3.5 37 6 37 10.5C37 15 34 19 24 26Z",
      "M24 26C31 18 33 11 30.5 3.5C34 3.5 37 6 37 10.5C37 15 34 19 24 26Z",
      color,
    ),
    ...shaded(
      "M3 29L11 29C15 29 17 31 20 31L27 31C30 31 30 35.5 27 35.5L20 35.5L30 35.5L39 29.5C42 27.5 45 31 42.5 33.5L32 42.5C30.5 43.7 29 44 27 44L3 44Z",
      box(3, 29, 6, 15),
      color,
    ),
  ]),
  investasi: inOneColour((color) => [
    ...[0, 1, 2].flatMap((at) =>
      shaded(
        box(5 + at * 13, 32 - at * 7, 10, 12 + at * 7, 2),
        box(11 + at * 13, 32 - at * 7, 4, 12 + at * 7, 2),
        color,
      ),
    ),
    {
      d: limb(6, 23, 17, 14, 3) + limb(17, 14, 23, 17, 3) + limb(23, 17, 36, 7, 3) + poly([32, 3], [43, 2], [39, 12]),
      fill: color,
    },
  ]),
  jangka_panjang: inOneColour((color) => [
    { d: limb(24, 33, 24, 15, 2.6), fill: color },
    ...shaded("M24 22C12 22 8 15 8 7C18 6 24 12 24 22Z", "M24 22C20 15 14 10 8 7C8 15 12 22 24 22Z", color),
    ...shaded("M24 18C24 8 31 3 41 4C41 13 35 19 24 18Z", "M24 18C30 12 35 8 41 4C41 13 35 19 24 18Z", color),
    ...[0, 1].flatMap((row) =>
      shaded(
        box(9 + row * -3, 32 + row * 6.5, 30 + row * 6, 5.5, 2.7),
        box(30, 32 + row * 6.5, 9 + row * 3, 5.5, 2.7),
        color,
      ),
    ),
    sparkle(9, 26, 3.5, color),
  ]),
};
