/*
 * Supplies the props that the scenes share. Most helpers return plain shapes, which a scene puts
 * into a layer of its own, while `halo`, `twinkles` and `confetti` return finished layers with
 * names and timing. Helpers that return several shapes give them from back to front, so callers
 * spread them into a list and keep that order.
 */
import { palette, type Tone, tones } from "../palette";
import { box, disc, place, poly, type Shape } from "../shapes";
import { ball, block } from "../solids";
import { type Layer, shapes } from "./lottie";
import { keys, spring, type Value } from "./motion";
import type { Part } from "./parts";
import type { Point } from "./path";

/** The large disc behind most scenes. */
export const halo = (colour: string = palette.sky) => shapes("halo", [{ d: disc(200, 200, 180), fill: colour }]);
/**
 * The height stays the same whatever the width. The last two digits of the colour are its opacity:
 * hex 26 is 38 of 255, about 15 percent.
 */
export const shadow = (x: number, y: number, width: number): Shape => ({
  d: disc(x, y, width / 2, 9),
  fill: "#4b556026",
});

/**
 * The corner radius is half the height, which makes the ends round.
 */
export const bar = (x: number, y: number, width: number, fill: string = palette.paperDark, height = 10): Shape => ({
  d: box(x, y, width, height, height / 2),
  fill,
});
export const stroke = (d: string, colour: string, strokeWidth: number): Shape => ({ d, stroke: colour, strokeWidth });
/** A tick around the given middle; `drawn` lets it appear as if written. */
export const tick = (x: number, y: number, size: number, colour: string, drawn?: Value): Part => ({
  ...stroke(
    `M${x - size * 0.5} ${y + size * 0.02}L${x - size * 0.12} ${y + size * 0.38}L${x + size * 0.52} ${y - size * 0.36}`,
    colour,
    size * 0.22,
  ),
  drawn,
});
/**
 * `way` flips the vertical direction: 1 draws from top left to bottom right, -1 from bottom left
 * to top right. A size of 52 reaches 18.2 to each side.
 */
export const cross = (x: number, y: number, size: number, colour: string): Shape[] =>
  [1, -1].map((way) =>
    stroke(
      `M${x - size * 0.35} ${y - size * 0.35 * way}L${x + size * 0.35} ${y + size * 0.35 * way}`,
      colour,
      size * 0.22,
    ),
  );

/** A sheet of paper with a folded corner. */
export const sheet = (x: number, y: number, width: number, height: number, fold = 28): Shape[] => [
  {
    d: `M${x + 10} ${y}L${x + width - fold} ${y}L${x + width} ${y + fold}L${x + width} ${y + height - 10}Q${x + width} ${y + height} ${x + width - 10} ${y + height}L${x + 10} ${y + height}Q${x} ${y + height} ${x} ${y + height - 10}L${x} ${y + 10}Q${x} ${y} ${x + 10} ${y}Z`,
    fill: palette.white,
  },
  { d: poly([x + width - fold, y], [x + width, y + fold], [x + width - fold, y + fold]), fill: palette.paperDark },
];

/**
 * The screen leaves 9 units at the sides and 22 above and below for the speaker and the button, so
 * a phone must be wider than 18 and higher than 44.
 */
export const phone = (x: number, y: number, width: number, height: number, screen: string = palette.white): Shape[] => [
  ...block([x, y, width, height], tones.slate, 20, 24),
  { d: box(x + 9, y + 22, width - 18, height - 44, 6), fill: screen },
  bar(x + width / 2 - 16, y + 9, 32, palette.slateDark, 5),
  { d: disc(x + width / 2, y + height - 11, 5), fill: palette.slateDark },
];

/** A shield around the given middle, half of it in the shade. */
export const shield = (x: number, y: number, size: number, [light, dark]: Tone): Shape[] =>
  place(
    [
      {
        d: "M0 -60C16 -46 32 -42 50 -42L50 -4C50 30 26 50 0 62C-26 50 -50 30 -50 -4L-50 -42C-32 -42 -16 -46 0 -60Z",
        fill: light,
      },
      { d: "M0 -60C16 -46 32 -42 50 -42L50 -4C50 30 26 50 0 62Z", fill: dark },
    ],
    x,
    y,
    size / 100,
  );
export const coin = (x: number, y: number, r = 16): Shape[] => [
  ...ball(x, y, r, tones.gold),
  { d: disc(x, y, r * 0.55), fill: palette.goldDark },
];

const star = "M0 -14Q2 -2 14 0Q2 2 0 14Q-2 2 -14 0Q-2 -2 0 -14Z";
/** Small stars that flash up one after the other. */
export const twinkles = (length: number, colour: string, ...points: Point[]): Layer[] =>
  points.map(([x, y], index) => {
    // The length is split into one more step than there are points. With 105 frames and three
    // points a step is 26.25, so the stars start at 0, 26.25 and 52.5, and the last one ends at
    // 105.
    const start = (index * length) / (points.length + 1);
    const peak = start + length / (points.length + 1);
    // Each star fades during the step in which the next one grows. Every second star peaks at 0.7
    // instead of 1.
    const frames: [number, number][] = [
      [start, 0],
      [peak, 1 - (index % 2) * 0.3],
      [Math.min(peak * 2 - start, length), 0],
    ];
    // A star that starts later gets an extra zero key at frame 0, so it stays hidden until its
    // turn. The first star already has a key there, and a second would repeat the frame.
    return shapes(`star ${index}`, place([{ d: star, fill: colour }], x, y), {
      anchor: [x, y],
      scale: keys(...(start ? [[0, 0] as [number, number]] : []), ...frames),
    });
  });

const CONFETTI = [palette.gold, palette.red, palette.blue, palette.leaf, palette.greenLight];
/** Confetti that flies out of a point between two frames. */
export const confetti = ([x, y]: Point, start: number, end: number, reach = 158, count = 14): Layer[] =>
  Array.from({ length: count }, (_, index) => {
    // The half step centres each piece in its own slice of the circle.
    const angle = ((index + 0.5) / count) * 2 * Math.PI;
    // Odd pieces fly less far, 123 units instead of 158 by default, which makes two rings.
    const distance = reach * (index % 2 ? 0.78 : 1);
    const piece = index % 3 ? box(x - 7, y - 4, 14, 8, 2) : disc(x, y, 6);
    const way: Point = [Math.cos(angle) * distance, Math.sin(angle) * distance];
    // A piece appears at 30 percent of its way, not in the middle. It is fully visible after three
    // frames and fades over the last 40 percent of the time: from 10 to 60, the fade begins at 40.
    // The span must be longer than five frames, or these keys lose their order.
    return shapes(`confetti ${index}`, [{ d: piece, fill: CONFETTI[index % CONFETTI.length] }], {
      anchor: [x, y],
      shift: spring([start, [way[0] * 0.3, way[1] * 0.3]], [end, way]),
      rotation: keys([start, index * 40], [end, index * 40 + 200]),
      opacity: keys([start, 0], [start + 3, 1], [end - (end - start) * 0.4, 1], [end, 0]),
    });
  });
