import { figure, type Person, type Pose } from "../../src/assets/figures";
import { palette, tones } from "../../src/assets/palette";
import { box, disc, place, poly, type Shape } from "../../src/assets/shapes";
import { block } from "../../src/assets/solids";
import type { Bitmap } from "../animation-bitmaps";

const GROUP = [30, 130] as const;

interface Member {
  person: Person;
  pose: Pose;
  at: [x: number, y: number, scale: number];
  head: Bitmap["size"];
  lids: Bitmap["size"];
}
const staff: Member[] = [
  {
    person: { head: "hair", wear: "coat", outfit: tones.white, glasses: true },
    pose: "wave",
    at: [14, 142, 0.74],
    head: [32, 49],
    lids: [13, 5],
  },
  {
    person: { head: "headscarf", scarf: tones.blue, wear: "coat", outfit: tones.white },
    pose: "hold",
    at: [94, 146, 0.72],
    head: [38, 48],
    lids: [12, 4],
  },
  {
    person: { head: "nurse cap", scarf: tones.lavender, outfit: tones.leaf },
    pose: "greet",
    at: [168, 134, 0.78],
    head: [40, 47],
    lids: [16, 6],
  },
  {
    person: { head: "black cap", wear: "shirt", outfit: tones.blue },
    pose: "rest",
    at: [244, 138, 0.76],
    head: [35, 45],
    lids: [15, 5],
  },
];
const people = staff.map(({ person, pose, at: [x, y, scale] }) => place(figure(person, pose), x, y, scale));

const clinic: Shape[] = [
  ...block([52, 62, 240, 240], tones.lavender, 6, 60),
  ...block([42, 50, 260, 18], tones.green, 5, 66),
  ...block([142, 4, 60, 50], tones.green, 6, 18),
  { d: box(166, 12, 12, 34, 2), fill: palette.white },
  { d: box(155, 23, 34, 12, 2), fill: palette.white },
  ...[70, 122, 174, 226].flatMap((x) => block([x, 84, 36, 40], tones.blue, 3, 11)),
];
const ambulance: Shape[] = [
  { d: "M318 196Q318 186 328 186L394 186L418 222Q434 226 434 240L434 278L318 278Z", fill: palette.white },
  { d: "M378 186L394 186L418 222Q434 226 434 240L434 278L378 278Z", fill: palette.lavenderDark },
  { d: poly([386, 194], [392, 194], [410, 222], [386, 222]), fill: palette.blue },
  { d: box(318, 236, 116, 12), fill: palette.red },
  { d: box(342, 194, 9, 30, 1), fill: palette.red },
  { d: box(331.5, 204.5, 30, 9, 1), fill: palette.red },
  { d: box(350, 180, 36, 7, 3), fill: palette.slate },
  ...[346, 406].flatMap((x) => [
    { d: disc(x, 278, 15), fill: palette.hairDark },
    { d: disc(x, 278, 6), fill: palette.paper },
  ]),
];
const group = [...clinic, ...ambulance, { d: disc(220, 300, 216, 20), fill: palette.leaf }, ...people.flat()];

/** The head of one person in the group, as a picture of its own, so that the head can nod. */
function head({ at: [x, y, scale], head: size }: Member, index: number): Bitmap {
  const [left, top] = [Math.round(x + 50 * scale - size[0] / 2), Math.round(y + 64 * scale - size[1])];
  return { size, at: [GROUP[0] + left, GROUP[1] + top], shapes: place(people[index] ?? [], -left, -top) };
}
/** A person's closed eyes. When the person blinks, this picture lies over the open eyes. */
function lids({ at: [x, y, scale], lids: [width, height] }: Member): Bitmap {
  return {
    size: [width, height],
    at: [Math.round(GROUP[0] + x + 50 * scale - width / 2), Math.round(GROUP[1] + y + 38.5 * scale - height / 2)],
    shapes: [
      { d: box(0, 0, width, height, 1.5), fill: palette.skin },
      ...[0.14, 0.86].map((at) => ({ d: box(width * at - 1.8, height / 2, 3.6, 1.1, 0.5), fill: palette.hair })),
    ],
  };
}
const lamp = (x: number, fill: string): Bitmap => ({
  size: [3, 4],
  at: [GROUP[0] + x, GROUP[1] + 176],
  shapes: [{ d: box(0, 0, 3, 4, 1), fill }],
});

const heart: Shape[] = [
  {
    d: "M37.5 53C18 40 6 30 6 17C6 8 13 2 21 2C29 2 34 6 37.5 12C41 6 46 2 54 2C62 2 69 8 69 17C69 30 57 40 37.5 53Z",
    fill: palette.red,
  },
  { d: "M37.5 53C57 40 69 30 69 17C69 8 62 2 54 2C62 8 62 28 37.5 53Z", fill: palette.redDark },
  { d: box(32.5, 14, 10, 26, 2), fill: palette.white },
  { d: box(24.5, 22, 26, 10, 2), fill: palette.white },
];
const tree: Shape[] = [
  { d: box(9, 60, 4, 25, 1), fill: palette.woodDark },
  { d: "M11 1C19 18 22 40 20 60C18 70 4 70 2 60C0 40 3 18 11 1Z", fill: palette.greenLight },
  { d: "M11 1C19 18 22 40 20 60C19 66 15 68 11 68C14 50 15 20 11 1Z", fill: palette.green },
];

const [heads, blinks] = [staff.map(head), staff.map(lids)] as [Bitmap[], Bitmap[]];
const pick = (list: Bitmap[], index: number) => list[index] as Bitmap;

export const bitmaps: Bitmap[] = [
  pick(blinks, 0),
  { size: [75, 54], at: [165, 48], shapes: heart },
  pick(heads, 0),
  pick(blinks, 1),
  pick(heads, 1),
  pick(blinks, 2),
  pick(heads, 2),
  lamp(358, palette.red),
  lamp(372, palette.blue),
  pick(blinks, 3),
  pick(heads, 3),
  { size: [22, 85], at: [440, 326], shapes: tree },
  { size: [440, 321], at: GROUP, shapes: group },
  { size: [1, 1], at: [201, 96], shapes: [{ d: box(0, 0, 1, 1), fill: palette.slate }] },
];
