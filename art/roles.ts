import { bust } from "../src/assets/figures";
import { staff, type Worker } from "../src/assets/illustrations/staff";
import { box, disc, place, type Shape } from "../src/assets/shapes";
import { readable } from "../src/helpers/colour";
import type { Picture, Pictures } from "./picture";

/**
 * A card 2.5 times as wide as high, which is also shown cropped to half its height. The role's name is written over its
 * left part in white, so what stands there is veiled.
 */
const card = ({ thing, card: [light], ...person }: Worker, dark: string): Shape[] => [
  ...place(thing, 96, 14, 0.78),
  { d: box(0, 0, 250, 100), fill: dark, opacity: 0.76 },
  { d: disc(214, 60, 58), fill: light },
  ...place(bust(person), 160, 16, 0.9),
];

export const roles: Pictures = Object.fromEntries(
  Object.entries(staff).map(([name, worker]) => {
    const ground = readable(worker.card[1], "#ececec");
    const picture: Picture = { box: [250, 100], scale: 2.88, ground, shapes: card(worker, ground) };
    return [`src/assets/profession/${name}.png`, picture];
  }),
);
