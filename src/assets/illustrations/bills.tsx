import { drawing } from "../drawing";
import { palette } from "../palette";
import { disc, poly } from "../shapes";
import { coin, paper } from "./things";

/** A bill from school: a sheet under a graduate's cap, with a coin. */
export const TagihanPendidikan = drawing(
  "0 0 100 100",
  () => [
    { d: disc(50, 52, 40), fill: palette.sky },
    ...paper(28, 26, 44, 58, 4, palette.slate),
    { d: "M34 26L66 26L66 36C56 41 44 41 34 36Z", fill: palette.greenDark },
    { d: poly([50, 8], [80, 20], [50, 32], [20, 20]), fill: palette.green },
    { d: "M49 20L76 23L76 36L73 36L73 25L49 22Z", fill: palette.gold },
    ...coin(70, 74, 14),
  ],
  { width: 75, height: 75 },
);
