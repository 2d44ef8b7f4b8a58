/*
 * Builds the icons of a menu, each from the colours that `featureIcon` passes to its callback.
 * Shapes are listed from back to front, and each list ends with the same badge, so the tick stays
 * on top. The ball's pattern is computed from angles, the rest is laid out by hand.
 */
import { limb } from "../figures";
import { palette, tones } from "../palette";
import { box, disc, poly, type Shape } from "../shapes";
import { ball, block, lines, tick } from "../solids";
import { badge, featureIcon } from "./feature";

const checked = badge(tick(56, 52, 11, palette.white));

/** Five dark patches around the one in the middle, and the seams that join them. */
function football(x: number, y: number, r: number, fill: string): Shape[] {
  // A turn of 0 points up and grows clockwise, and `reach` is a share of the radius. For the ball
  // at (34, 35) with radius 23, turn 0 and reach 1 give [34, 12].
  const at = (turn: number, reach: number) =>
    [x + r * reach * Math.sin(turn), y - r * reach * Math.cos(turn)] as [number, number];
  const turns = [0, 1, 2, 3, 4].map((corner) => (corner * 2 * Math.PI) / 5);
  // Follows the ball's outline for 0.36 to each side of the turn, then narrows inwards to a point
  // at 0.7 of the radius.
  const patch = (turn: number) =>
    `M${at(turn - 0.36, 1).join(" ")}A${r} ${r} 0 0 1 ${at(turn + 0.36, 1).join(" ")}` +
    `L${at(turn + 0.22, 0.78).join(" ")}L${at(turn, 0.7).join(" ")}L${at(turn - 0.22, 0.78).join(" ")}Z`;
  // The seams run from 0.3 to 0.74, a little into the middle patch (corners at 0.36) and the outer
  // ones, so that no gap shows at the joints.
  return [
    { d: poly(...turns.map((turn) => at(turn, 0.36))), fill },
    { d: turns.map(patch).join(""), fill },
    { d: turns.map((turn) => limb(...at(turn, 0.3), ...at(turn, 0.74), r * 0.07)).join(""), fill },
  ];
}

export const ActivityMenuIcons = {
  Kelas: featureIcon(({ main, accent }) => [
    { d: limb(24, 44, 19, 61, 3.4), fill: palette.wood },
    { d: limb(46, 44, 51, 61, 3.4), fill: palette.woodDark },
    ...block([10, 14, 51, 34], accent, 3, 10),
    { d: box(13.4, 17.4, 44.2, 27.2, 1.5), fill: main[0] },
    ...lines(19, 24, [25, 31, 17], palette.white, 6.4),
    ...checked,
  ]),
  Ekstrakulikuler: featureIcon(({ main }) => [
    ...ball(34, 35, 23, tones.white),
    ...football(34, 35, 23, main[0]),
    ...checked,
  ]),
  Kegiatan: featureIcon(({ main, accent }) => [
    ...block([15, 13, 40, 49], main, 4, 7),
    { d: box(19, 18, 32, 40, 2), fill: palette.white },
    ...block([26, 9.4, 18, 9], accent, 3, 6),
    ...[27, 36, 45].flatMap((y) => [
      { d: disc(25.4, y, 2.4), fill: accent[1] },
      ...lines(31, y - 1.2, [15], palette.slate),
    ]),
    ...checked,
  ]),
};
