import { bust } from "../src/assets/figures";
import { staff, type Worker } from "../src/assets/illustrations/staff";
import { box, disc, place, type Shape } from "../src/assets/shapes";
import { readable } from "../src/helpers/colour";
import type { Picture, Pictures } from "./picture";

/**
 * The card of a role, 2.5 times as wide as high. The application also shows it cropped to half its height. It writes
 * the role's name over the left part in white, so a dark veil lies over what is drawn there.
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
