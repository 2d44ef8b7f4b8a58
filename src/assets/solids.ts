import { limb } from "./figures";
import { palette, type Tone, tones } from "./palette";
import { box, disc, type Shape } from "./shapes";

const K = 0.5523;

/** A box whose right part, `shade` wide, lies in the shade. */
export function block(
  [x, y, width, height]: readonly [x: number, y: number, width: number, height: number],
  [light, dark]: Tone,
  radius = 0,
  shade = width * 0.3,
): Shape[] {
  const [right, bottom, k] = [x + width, y + height, radius * (1 - K)];
  const corners =
    `L${right - radius} ${y}C${right - k} ${y} ${right} ${y + k} ${right} ${y + radius}` +
    `L${right} ${bottom - radius}C${right} ${bottom - k} ${right - k} ${bottom} ${right - radius} ${bottom}`;
  return [
    { d: box(x, y, width, height, radius), fill: light },
    { d: `M${right - shade} ${y}${corners}L${right - shade} ${bottom}Z`, fill: dark },
  ];
}

/** A round thing with the light on its left. */
export const ball = (x: number, y: number, r: number, [light, dark]: Tone): Shape[] => [
  { d: disc(x, y, r), fill: light },
  {
    d:
      `M${x} ${y - r}C${x + r * K} ${y - r} ${x + r} ${y - r * K} ${x + r} ${y}` +
      `C${x + r} ${y + r * K} ${x + r * K} ${y + r} ${x} ${y + r}` +
      `C${x + r * 0.45} ${y + r * 0.8} ${x + r * 0.65} ${y + r * 0.45} ${x + r * 0.65} ${y}` +
      `C${x + r * 0.65} ${y - r * 0.45} ${x + r * 0.45} ${y - r * 0.8} ${x} ${y - r}Z`,
    fill: dark,
  },
];

export const coin = (x: number, y: number, r: number): Shape[] => [
  ...ball(x, y, r, tones.gold),
  { d: disc(x, y, r * 0.55), fill: palette.goldDark },
];

/** Bars that stand for lines of text. */
export const lines = (x: number, y: number, widths: number[], fill: string, gap = 6, height = 2.4): Shape[] =>
  widths.map((width, row) => ({ d: box(x, y + row * gap, width, height, height / 2), fill }));

/** A check mark around the given middle. */
export const tick = (x: number, y: number, size: number, fill: string): Shape => {
  const [lowX, lowY] = [x - size * 0.12, y + size * 0.34];
  return {
    d:
      limb(x - size * 0.46, y, lowX, lowY, size * 0.22) +
      limb(lowX, lowY, x + size * 0.48, y - size * 0.34, size * 0.22),
    fill,
  };
};

/** A plus sign, by the length and the width of its arms. */
export const plus = (x: number, y: number, arm: number, width: number): string =>
  box(x - arm, y - width / 2, arm * 2, width, 1) + box(x - width / 2, y - arm, width, arm * 2, 1);

/** A star around the given middle. `inner` is the radius between its points, as a share of `r`. */
export const star = (x: number, y: number, r: number, points = 5, inner = 0.45): string =>
  `M${Array.from({ length: points * 2 }, (_, corner) => {
    const [angle, reach] = [(corner * Math.PI) / points, corner % 2 ? r * inner : r];
    return `${(x + reach * Math.sin(angle)).toFixed(2)} ${(y - reach * Math.cos(angle)).toFixed(2)}`;
  }).join("L")}Z`;

/** The same shapes with some colours exchanged. */
export const recolour = (shapes: Shape[], colours: Record<string, string>): Shape[] =>
  shapes.map((shape) => ({ ...shape, fill: shape.fill && (colours[shape.fill] ?? shape.fill) }));

/** An open hand that comes from the left and lifts what stands above it, in a box of 100 by 100. */
export const palm: Shape[] = [
  {
    d:
      "M3 67L26 67C34 66 38 71 43 72L58 72C64 72 64 79 58 79L47 79L63 78L79 68C85 65 90 71 85 75" +
      "L65 88C62 90 58 91 54 91L21.4 91C13 85 6.6 77 3 67Z",
    fill: palette.skin,
  },
  {
    d: "M43 79L63 78L79 68C85 65 90 71 85 75L65 88C62 90 58 91 54 91L34 91C46 90 58 88 64 82Z",
    fill: palette.skinDark,
  },
];
