/*
 * Gathers the pictures for empty lists, one drawn from shapes and the rest loaded as image files.
 */
import { drawing } from "../drawing";
import { palette } from "../palette";
import { box, disc } from "../shapes";
import { ball, lines, tick } from "../solids";

/**
 * The receipt's lower edge zigzags between 156 and 166 in steps of 14. The shaded strip repeats
 * the right-hand corner and tear points of the white sheet, so both outlines have to change
 * together.
 */
const no_bill = drawing(
  "0 0 200 200",
  () => [
    { d: disc(100, 100, 84), fill: palette.sky },
    {
      d: "M58 40Q58 32 66 32L134 32Q142 32 142 40L142 166L128 156L114 166L100 156L86 166L72 156L58 166Z",
      fill: palette.white,
    },
    { d: "M126 32L134 32Q142 32 142 40L142 166L128 156L126 157.4Z", fill: palette.lavenderDark },
    { d: box(72, 48, 34, 8, 4), fill: palette.slate },
    ...lines(72, 70, [42, 30, 38], palette.paperDark, 15, 6),
    ...ball(136, 132, 26, [palette.greenLight, palette.green]),
    tick(136, 132, 27, palette.white),
  ],
  { width: 200, height: 200 },
);

/** What an empty list shows: `no_bill` is a drawing, the others are picture files. */
export const PlaceholderImages = {
  no_bill,
  no_message: require("./no_message.png"),
  no_notif: require("./no_notif.png"),
  no_search: require("./no_search.png"),
};
