/*
 * Builds a school front about 461 wide as one list of shapes, from back to front: clouds, trees,
 * ground, wings, then the central block with its columns, gable and steps. `wing` runs twice with
 * a different `at`, which maps a left-hand x and a width to the shape's left edge; on the right, x
 * 62 with width 104 becomes 461.23 - 62 - 104 = 295.23. Points and arch middles pass no width. The
 * central block must come after the wings, because it covers their inner ends, which reach 2 units
 * past its edge at 164.
 */
import type { Ink } from "../drawing";
import { box, disc, poly, type Shape } from "../shapes";
import { arch, cloud } from "./things";

/**
 * Fixed greys, so the walls stay neutral whatever colours the institution has.
 */
const [stone, stoneLight, stoneDark] = ["#ececeb", "#f5f5f4", "#dfdfdf"];
const [frame, pane, shine] = ["#08212a", "#3b545f", "#fff"];

/**
 * x and y are the top left corner, unlike in `archedWindow`. The panes are joined into one path,
 * and the frame shows between them as bars, 0.6 wide from x + 4.2 to x + 4.8.
 */
const window = (x: number, y: number): Shape[] => [
  { d: box(x, y, 9, 13, 0.6), fill: frame },
  { d: box(x + 1, y + 1, 3.2, 5) + box(x + 4.8, y + 1, 3.2, 5) + box(x + 1, y + 6.8, 3.2, 5.2), fill: pane },
  { d: poly([x + 1, y + 4], [x + 4, y + 1], [x + 5.4, y + 1], [x + 1, y + 5.4]), fill: shine },
];

/**
 * x and y are the middle of the foot. Each pane is 0.34 of the width and sits 0.21 off the middle,
 * which leaves a bar of 0.08 between the two: 0.72 for a width of 9. The sill hangs below y and
 * sticks out by 1 on both sides.
 */
const archedWindow = (x: number, y: number, width = 9, height = 17): Shape[] => [
  arch(x, y, width, height, frame),
  arch(x - width * 0.21, y - 1, width * 0.34, height - 3.4, pane),
  arch(x + width * 0.21, y - 1, width * 0.34, height - 3.4, pane),
  { d: box(x - width / 2 - 1, y, width + 2, 1.8, 0.5), fill: shine },
];

/**
 * Odd places in the list stand 6 higher. The trunk starts at 130, inside the crown, and shares its
 * path and fill, so no seam shows.
 */
const trees = [14, 34, 427, 447].map((x, at) => ({
  d: disc(x, 122 - (at % 2) * 6, 15, 20) + box(x - 1.5, 130, 3, 22),
  fill: stoneDark,
}));

/** One side of the building, drawn on the left and mirrored for the right. */
const wing = (at: (x: number, width?: number) => number, primary: string, secondary: string): Shape[] => [
  { d: box(at(62, 104), 66, 104, 86), fill: stone },
  { d: box(at(32, 36), 52, 36, 100), fill: stoneLight },
  { d: box(at(32, 134), 108, 134, 44), fill: secondary },
  { d: poly([at(66), 66], [at(72), 56], [at(170), 56], [at(170), 66]), fill: primary },
  { d: poly([at(27), 53], [at(36), 40], [at(64), 40], [at(73), 53]), fill: primary },
  ...[76, 93, 110, 127, 144].flatMap((x) => [...window(at(x, 9), 82), ...archedWindow(at(x + 4.5), 138)]),
  ...[38, 53].flatMap((x) => [...window(at(x, 9), 62), ...window(at(x, 9), 84), ...archedWindow(at(x + 4.5), 138)]),
];

/** A large school with a columned entrance between two wings; roofs and ground floor wear the institution's colours. */
export const school = ({ colors: { primary, secondary } }: Ink): Shape[] => [
  ...cloud(96, 28, 44, stoneLight),
  ...cloud(372, 20, 52, stoneLight),
  ...trees,
  { d: box(0, 151, 461.23, 5, 2.5), fill: stoneDark },
  ...[24, 70, 392, 440].map((x) => ({
    d: poly([x, 152], [x + 3, 145], [x + 5, 150], [x + 9, 146], [x + 11, 152]),
    fill: stoneDark,
  })),
  ...wing((x) => x, primary, secondary),
  ...wing((x, width = 0) => 461.23 - x - width, primary, secondary),
  { d: box(164, 50, 133.2, 102), fill: stoneLight },
  { d: box(164, 50, 133.2, 6), fill: "#000", opacity: 0.2 },
  ...[199, 230.6, 262].flatMap((x) => [
    ...archedWindow(x, 96, 15, 32),
    arch(x, 144, 17, 36, frame),
    arch(x, 144, 12, 32, pane),
  ]),
  ...[171, 210.5, 242, 281.6].flatMap((x) => [
    { d: box(x, 58, 8.6, 86), fill: shine },
    { d: box(x + 5.6, 58, 3, 86), fill: stoneDark },
    { d: box(x - 2, 56, 12.6, 4, 1) + box(x - 2, 141, 12.6, 4, 1), fill: stone },
  ]),
  { d: poly([230.6, 8], [306, 50], [155, 50]), fill: primary },
  { d: poly([230.6, 17], [286, 46], [175, 46]), fill: stone },
  { d: disc(230.6, 35, 8), fill: frame },
  { d: disc(230.6, 35, 5.8), fill: pane },
  ...[0, 1, 2].map((row) => ({
    d: box(164 - row * 6, 144 + row * 4, 133.2 + row * 12, 4),
    fill: row % 2 ? stone : stoneDark,
  })),
];
