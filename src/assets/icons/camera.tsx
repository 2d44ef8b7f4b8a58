import { drawing } from "../drawing";
import { limb } from "../figures";
import { palette } from "../palette";
import { box, disc, poly } from "../shapes";

const bolt = poly([15, 2], [6, 15], [12.6, 15], [11, 26], [22, 11.6], [14.6, 11.6], [17.4, 2]);
const line = { stroke: palette.white, strokeWidth: 1.2 };
/** A white line with a dark edge, which can be seen on bright and on dark pictures. */
const outline = (d: string, opacity = 1) => [
  { d, stroke: palette.hairDark, strokeWidth: 2.2, opacity: 0.4 * opacity },
  { d, ...line, opacity },
];

/** The buttons of the camera window, and the outlines that it lays over the camera's picture. */
export const CameraIcons = {
  FlashActive: drawing("0 0 28 28", () => [{ d: bolt, fill: palette.gold }], { width: 28, height: 28 }),
  FlashInactive: drawing(
    "0 0 28 28",
    () => [
      { d: bolt, ...line, strokeWidth: 1.8 },
      { d: limb(4, 4, 24, 24, 2), fill: palette.white },
    ],
    { width: 28, height: 28 },
  ),
  Rotate: drawing(
    "0 0 40 40",
    () => [
      { d: "M7 18A13.4 13.4 0 0 1 31 12.6", ...line, strokeWidth: 3 },
      { d: "M33 22A13.4 13.4 0 0 1 9 27.4", ...line, strokeWidth: 3 },
      { d: poly([34.6, 6], [34.6, 16.4], [24.6, 14.6]), fill: palette.white },
      { d: poly([5.4, 34], [5.4, 23.6], [15.4, 25.4]), fill: palette.white },
    ],
    { width: 40, height: 40 },
  ),
  SelfieMasking: drawing("0 0 100 100", () => [
    ...outline(disc(50, 42, 25, 33)),
    ...outline("M8 98C12 84 26 79 38 77M92 98C88 84 74 79 62 77"),
  ]),
  /** The outline of an identity card, in a real card's proportions. */
  CardMasking: drawing("0 0 100 100", () => [
    ...outline(box(2, 19.7, 96, 60.6, 4)),
    ...outline(box(70, 32, 20, 27, 2), 0.6),
    ...outline("M10 32h34M10 41h50M10 50h44M10 59h50", 0.6),
  ]),
};
