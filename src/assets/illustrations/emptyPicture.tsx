import { drawing } from "../drawing";
import { palette } from "../palette";
import { box, disc, poly } from "../shapes";

/** Shows in place of a missing picture, in the proportions of a video. */
export const EmptyPicture = drawing("0 0 320 180", () => [
  { d: box(0, 0, 320, 180), fill: palette.lavender },
  { d: box(104, 42, 112, 96, 10), fill: palette.paperDark },
  { d: box(111, 49, 98, 82, 5), fill: palette.white },
  { d: disc(134, 70, 9), fill: palette.gold },
  { d: poly([111, 126], [144, 88], [177, 126]), fill: palette.leaf },
  { d: poly([143, 126], [177, 78], [209, 118], [209, 126]), fill: palette.greenLight },
]);
