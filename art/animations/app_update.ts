import { palette, tones } from "../../src/assets/palette";
import { box, disc, poly, type Shape } from "../../src/assets/shapes";
import { ball } from "../../src/assets/solids";
import type { Bitmap } from "../animation-bitmaps";

const cloud: Shape[] = [
  { d: disc(12, 13, 7) + disc(27, 9, 9) + disc(44, 12, 8) + box(5, 10, 48, 10, 5), fill: palette.white },
  { d: disc(46, 14, 6) + box(28, 15, 26, 5, 2.5), fill: palette.lavenderDark },
];

const rocket: Shape[] = [
  { d: "M22 152C18 178 28 196 36 216C44 196 54 178 50 152Z", fill: palette.gold },
  { d: "M28 152C26 170 32 180 36 194C40 180 46 170 44 152Z", fill: palette.red },
  { d: "M16 92C4 104 2 122 4 142L20 130Z", fill: palette.red },
  { d: "M56 92C68 104 70 122 68 142L52 130Z", fill: palette.redDark },
  {
    d: "M36 2C54 22 60 52 58 84C57 110 54 130 50 152L22 152C18 130 15 110 14 84C12 52 18 22 36 2Z",
    fill: palette.white,
  },
  { d: "M36 2C54 22 60 52 58 84C57 110 54 130 50 152L38 152C46 110 50 50 36 2Z", fill: palette.lavenderDark },
  { d: "M36 2C46 13 52 27 55 42L17 42C20 27 26 13 36 2Z", fill: palette.red },
  { d: "M36 2C46 13 52 27 55 42L45 42C44 27 41 14 36 2Z", fill: palette.redDark },
  { d: disc(36, 70, 13), fill: palette.slate },
  ...ball(36, 70, 9, tones.blue),
  { d: box(20, 146, 32, 9, 3), fill: palette.slate },
];

const puffs = Array.from({ length: 17 }, (_, index) =>
  disc(index * 80, 74 - (index % 3) * 9, 58, 42 + (index % 2) * 8),
).join("");
const band: Shape[] = [
  { d: puffs + box(0, 66, 1280, 29), fill: palette.white },
  {
    d: Array.from({ length: 15 }, (_, index) => disc(40 + index * 88, 98, 62, 26 + (index % 3) * 5)).join(""),
    fill: palette.lavender,
  },
];

const layers = ["#7fc1ea", "#9bd0f0", "#b8def5", "#d3ecfa"];
const sky: Shape[] = [
  { d: box(0, 0, 360, 356), fill: "#62b0e0" },
  ...layers.map((fill, index) => ({
    d: poly([0, 90 + index * 66], [360, 70 + index * 66], [360, 356], [0, 356]),
    fill,
  })),
];

export const bitmaps: Bitmap[] = [
  { size: [59, 20], shapes: cloud },
  { size: [72, 218], at: [604, 68], shapes: rocket },
  { size: [1280, 95], at: [0, 275], shapes: band },
  { size: [360, 356], shapes: sky },
];
