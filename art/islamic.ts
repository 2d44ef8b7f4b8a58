import { limb } from "../src/assets/figures";
import { mosque, sparkle, tree } from "../src/assets/illustrations/things";
import { palette, type Tone, tones } from "../src/assets/palette";
import { box, disc, place, poly, type Shape } from "../src/assets/shapes";
import type { Pictures } from "./picture";

const turned = (angle: number, radius: number, middle: number): [x: number, y: number] => [
  middle + radius * Math.sin((angle * Math.PI) / 180),
  middle - radius * Math.cos((angle * Math.PI) / 180),
];

/** One point of the compass rose: its left side in the light, its right side in the shade. */
const point = (angle: number, length: number, width: number, [light, dark]: Tone): Shape[] => {
  const [tip, centre] = [turned(angle, length, 120), [120, 120] as [number, number]];
  return [
    { d: poly(tip, turned(angle - 45, width, 120), centre), fill: light },
    { d: poly(tip, turned(angle + 45, width, 120), centre), fill: dark },
  ];
};

const dial: Shape[] = [
  { d: disc(120, 120, 119), fill: palette.green },
  { d: disc(120, 120, 110), fill: palette.white },
  ...Array.from({ length: 72 }, (_, at) => {
    const [start, end] = [turned(at * 5, at % 6 ? 101 : 96, 120), turned(at * 5, 105, 120)];
    return { d: limb(...start, ...end, at % 6 ? 1 : 2.2), fill: at % 6 ? palette.paperDark : palette.slate };
  }),
  { d: disc(120, 120, 66), fill: palette.sky },
  ...[45, 135, 225, 315].flatMap((angle) => point(angle, 50, 12, tones.leaf)),
  ...[90, 180, 270].flatMap((angle) => point(angle, 64, 15, tones.green)),
  ...point(0, 64, 15, tones.red),
  { d: disc(120, 120, 7), fill: palette.white },
];

/** The pointer reaches over the dial's rim; the Kaaba stands at its tip. */
const pointer: Shape[] = [
  { d: poly([150, 40], [143, 146], [150, 152]), fill: palette.gold },
  { d: poly([150, 40], [157, 146], [150, 152]), fill: palette.goldDark },
  { d: disc(150, 150, 9), fill: palette.goldDark },
  { d: disc(149, 149, 7), fill: palette.gold },
  { d: disc(150, 22, 21), fill: palette.green },
  { d: poly([150, 10], [162, 15], [150, 20], [138, 15]), fill: "#6d6b69" },
  { d: poly([138, 15], [150, 20], [150, 36], [138, 30]), fill: palette.hair },
  { d: poly([162, 15], [150, 20], [150, 36], [162, 30]), fill: palette.hairDark },
  { d: poly([138, 18.5], [150, 23.5], [150, 26.5], [138, 21.5]), fill: palette.gold },
  { d: poly([162, 18.5], [150, 23.5], [150, 26.5], [162, 21.5]), fill: palette.goldDark },
];

const arrow: Shape[] = [
  { d: limb(50, 20, 50, 84, 14), fill: palette.green },
  { d: limb(50, 20, 24, 46, 14), fill: palette.green },
  { d: limb(50, 20, 76, 46, 14), fill: palette.greenDark },
];

/** A background picture, over which the application lays half-transparent black. */
const evening: Shape[] = [
  { d: disc(290, 150, 230, 170), fill: "#4f93c0" },
  { d: disc(290, 150, 160, 118), fill: "#77b3d6" },
  { d: disc(290, 150, 96, 76), fill: "#f3cf86" },
  ...[
    [40, 30, 5],
    [96, 60, 3.5],
    [150, 24, 4.5],
  ].map(([x = 0, y = 0, r = 0]) => sparkle(x, y, r, "#cfe6f4")),
  { d: "M0 152C70 120 150 140 220 150C280 130 340 136 390 148L390 200L0 200Z", fill: "#5f9f74" },
  ...place(mosque(), 228, 76, 1.05),
  ...[22, 52, 84, 354, 380].flatMap((x, at) => tree(x, 170, 34 + (at % 3) * 7)),
  { d: "M0 164C90 150 220 168 390 158L390 200L0 200Z", fill: palette.greenDark },
  { d: box(0, 190, 390, 10), fill: "#00572f" },
];

export const islamic: Pictures = {
  "src/assets/icons/Compass.png": {
    box: [240, 240],
    scale: 2,
    shapes: dial,
    words: [
      { text: "U", x: 120, y: 50, size: 22, fill: palette.redDark },
      { text: "T", x: 196, y: 127.5, size: 22, fill: palette.slate },
      { text: "S", x: 120, y: 206, size: 22, fill: palette.slate },
      { text: "B", x: 44, y: 127.5, size: 22, fill: palette.slate },
    ],
  },
  "src/assets/images/compassPointer.png": { box: [300, 300], scale: 2, shapes: pointer },
  "src/assets/images/arrow.png": { box: [100, 100], scale: 1.2, shapes: arrow },
  "src/assets/icons/prayertime.png": { box: [390, 200], scale: 2.5, shapes: evening, ground: palette.blueDark },
};
