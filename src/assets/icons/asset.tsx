/*
 * Draws a clock, two donor portraits and a coin above a box, and passes on four scenes and two PNG
 * images for others to import. The callbacks return lists of shapes in painting order, so the
 * ground comes first and the portrait covers it.
 */
import { drawing } from "../drawing";
import { limb } from "../figures";
import { palette, tones } from "../palette";
import { box, disc, poly } from "../shapes";
import { ball, block } from "../solids";
import { BOX, ground, portrait } from "./feature";

export { ILAlumni, ILPinCode, ILWakaf, ILZakat } from "./asset/illustrations";
export const IMCompass = require("./Compass.png");
export const PrayerTimeBackground = require("./prayertime.png");

/**
 * The white face of radius 8.4 on a disc of radius 11 leaves a rim 2.6 wide, in the same colour as
 * the hands.
 */
export const ClockIcon = drawing("0 0 24 24", ({ color, colors }) => [
  { d: disc(12, 12, 11), fill: color ?? colors.primary },
  ...ball(12, 12, 8.4, tones.white),
  { d: limb(12, 12, 12, 6.8, 1.8) + limb(12, 12, 15.4, 13.8, 1.8), fill: color ?? colors.primary },
]);

const donor = { width: 32, height: 32 };

export const IconUserDonatur = drawing(
  BOX,
  () => [ground(palette.leafLight), ...portrait({ head: "white cap", outfit: tones.green }, 36.65, 63.4, 0.62)],
  donor,
);

/** The picture for donors who don't want to be named: only the outline of a person. */
export const IconAnonDonatur = drawing(
  BOX,
  () => {
    // The keys of the exchange are the palette's own colour strings, so they have to be the
    // colours the head is drawn with. Skin and hair both turn slate, which leaves no features.
    const [light, dark] = tones.slate;
    const { skin, skinDark } = palette;
    return [
      ground(palette.paperDark),
      ...portrait({ head: "hair", outfit: tones.slate }, 36.65, 63.4, 0.62, {
        [skin]: light,
        [skinDark]: dark,
        [palette.hair]: light,
        [palette.hairDark]: dark,
      }),
    ];
  },
  donor,
);

/** A coin that drops into a collecting box. */
export const ZakatIcon = drawing("0 0 24 24", ({ color }) => [
  ...ball(12, 6, 4.8, tones.gold),
  ...block([2.4, 11, 19.2, 11.4], color ? [color, color] : tones.green, 2, 5),
  { d: box(7, 12.6, 10, 1.8, 0.9), fill: palette.hairDark },
  { d: poly([12, 16], [14.4, 18.2], [12, 20.4], [9.6, 18.2]), fill: palette.white },
]);
