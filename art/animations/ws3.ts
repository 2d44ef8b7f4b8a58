import { bar } from "../../src/assets/animations/scenery";
import { figure, type Person, type Pose } from "../../src/assets/figures";
import { palette, tones } from "../../src/assets/palette";
import { box, disc, place, poly, type Shape } from "../../src/assets/shapes";
import { block } from "../../src/assets/solids";
import type { Bitmap } from "../animation-bitmaps";

/** A window of the school, with a pointed arch. */
const arch = (x: number, y: number, scale: number) =>
  place([{ d: "M0 90L0 34C0 14 20 10 25 0C30 10 50 14 50 34L50 90Z", fill: palette.slate }], x, y, scale);
const tree = (x: number, y: number, scale: number) =>
  place(
    [
      { d: box(-9, -60, 18, 62), fill: palette.woodDark },
      { d: disc(0, -118, 66, 74), fill: palette.greenLight },
      { d: "M10 -191C48 -186 66 -156 66 -118C66 -78 44 -48 10 -45C34 -80 38 -150 10 -191Z", fill: palette.green },
    ],
    x,
    y,
    scale,
  );
const wing = (x: number): Shape[] => [
  ...block([x, 300, 420, 330], tones.white, 0, 90),
  ...block([x - 24, 262, 468, 50], tones.green, 8, 110),
  ...[40, 130, 220, 310].flatMap((step) => arch(x + step, 400, 1.25)),
];
const school: Shape[] = [
  ...wing(290),
  ...wing(1124),
  { d: "M740 190C700 90 820 40 917 -0C1014 40 1134 90 1094 190Z", fill: palette.gold },
  { d: "M917 0C1014 40 1134 90 1094 190L1000 190C1040 110 980 40 917 0Z", fill: palette.goldDark },
  ...block([700, 186, 434, 60], tones.paper, 10, 110),
  ...block([724, 246, 386, 384], tones.lavender, 0, 110),
  ...arch(800, 300, 1.1),
  ...arch(980, 300, 1.1),
  { d: "M852 630L852 500C852 450 907 440 917 420C927 440 982 450 982 500L982 630Z", fill: palette.green },
  { d: "M917 630L917 420C927 440 982 450 982 500L982 630Z", fill: palette.greenDark },
];
const grounds: Shape[] = [
  { d: disc(917, 700, 917, 146), fill: palette.leaf },
  ...tree(170, 650, 1.5),
  ...tree(1680, 650, 1.3),
  ...school,
  { d: poly([852, 630], [982, 630], [1130, 838], [704, 838]), fill: palette.leafLight },
];

const actor = (person: Person, pose: Pose, scale: number, left: number, legs = true): Shape[] =>
  place(figure(person, pose, legs), -left * scale, 0, scale);
const lids = (width: number, height: number): Shape[] => [
  { d: box(0, 0, width, height, 4), fill: palette.skin },
  { d: box(width * 0.2, height * 0.55, width * 0.6, 3, 1.5), fill: palette.hair },
];
const bird: Shape[] = [
  { d: "M0 5C7 -1 13 2 15.5 9C18 2 24 -1 31 5C24 5 18 8 15.5 15C13 8 7 5 0 5Z", fill: palette.white },
];
const flag: Shape[] = [
  { d: box(2, 0, 8, 256, 4), fill: palette.slate },
  { d: "M10 10C40 0 70 24 111 12L111 44C70 56 40 32 10 42Z", fill: palette.red },
  { d: "M10 42C40 32 70 56 111 44L111 76C70 88 40 64 10 74Z", fill: palette.white },
];
const board: Shape[] = [
  ...block([40, 250, 18, 162], tones.wood, 0, 6),
  ...block([261, 250, 18, 162], tones.wood, 0, 6),
  ...block([0, 0, 319, 262], tones.wood, 14, 80),
  { d: box(18, 18, 283, 226, 6), fill: palette.green },
  bar(48, 60, 150, palette.white, 12),
  bar(48, 104, 210, palette.white, 12),
  bar(48, 148, 120, palette.white, 12),
  { d: poly([200, 214], [232, 150], [264, 214]), fill: palette.gold },
];

const TEACHER = [560, 900] as const;
const eye = (x: number): Bitmap => ({
  size: [17, 16],
  at: [Math.round(TEACHER[0] + (x - 17) * 2.68 - 8.5), Math.round(TEACHER[1] + 38.5 * 2.68 - 8)],
  shapes: lids(17, 16),
});

export const bitmaps: Bitmap[] = [
  { size: [1835, 846], at: [106, 650], shapes: grounds },
  { size: [113, 256], at: [1440, 700], shapes: flag },
  {
    size: [177, 565],
    at: TEACHER,
    shapes: actor({ head: "white cap", outfit: tones.green, beard: true }, "rest", 2.68, 17),
  },
  {
    size: [209, 529],
    at: [1260, 936],
    shapes: actor({ head: "headscarf", scarf: tones.gold, outfit: tones.blue }, "hold", 2.5, 8.2),
  },
  { size: [195, 323], at: [925, 1150], shapes: actor({ head: "white cap", outfit: tones.red }, "wave", 1.52, -14) },
  eye(43),
  { size: [31, 15], at: [700, 520], shapes: bird },
  eye(57),
  { size: [31, 15], at: [1400, 330], shapes: bird },
  { size: [319, 412], at: [190, 1050], shapes: board },
];
