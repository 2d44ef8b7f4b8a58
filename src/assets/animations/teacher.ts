/*
 * Shows a teacher who points with a stick at a board while chalk drawings appear on it. One list
 * of arm positions drives both the actor and the stick, and both use the same place and size, so
 * the stick stays in her hand. The drawings fade out before frame 90 and the arms are back in
 * their first position by 84, which lets the loop repeat.
 */
import { type Arm, limb } from "../figures";
import { palette, tones } from "../palette";
import { disc, place, type Shape } from "../shapes";
import { block } from "../solids";
import { actor } from "./actor";
import { animation, shapes } from "./lottie";
import { keys } from "./motion";
import { flow } from "./parts";
import type { Point } from "./path";
import { halo, shadow, stroke } from "./scenery";

const at: Point = [222, 104];
const size = 1.12;
/** The teacher's arms, while she points at a drawing with one of them. */
const raised = (elbowX: number, elbowY: number, handX: number, handY: number): [Arm, Arm] => [
  [elbowX, elbowY, handX, handY],
  [81, 100, 79, 128],
];
/**
 * Equal neighbours hold a position: the hand is high until 28 for the triangle and the circle, and
 * low from 40 to 70 for the two lines beneath them.
 */
const attitudes: [number, [Arm, Arm]][] = [
  [0, raised(8, 92, -6, 72)],
  [28, raised(8, 92, -6, 72)],
  [40, raised(10, 98, -8, 94)],
  [70, raised(10, 98, -8, 94)],
  [84, raised(8, 92, -6, 72)],
];
/**
 * Takes only the hand of the first arm. For the hand [-6, 72] the stick runs from [-2, 76] to
 * [-34, 52] in the figure's box, and its tip lands near [184, 162] on the picture, by the circle.
 */
const stick = ([[, , x, y]]: [Arm, Arm]): Shape[] =>
  place([{ d: limb(x + 4, y + 4, x - 28, y - 20, 4), fill: palette.wood }], ...at, size);

const chalk = (d: string, start: number) => ({
  ...stroke(d, palette.white, 7),
  drawn: keys([start, 0], [start + 22, 1]),
});

export default animation(
  { nm: "teacher", op: 90 },
  halo(),
  shapes("shadow", [shadow(276, 340, 110)]),
  shapes("board", [
    ...block([48, 82, 232, 164], tones.wood, 10, 60),
    ...block([60, 94, 208, 140], tones.green, 4, 0),
    ...block([84, 246, 12, 84], tones.wood, 0, 5),
    ...block([228, 246, 12, 84], tones.wood, 0, 5),
  ]),
  shapes(
    "drawings",
    [
      chalk("M90 176L122 122L154 176Z", 2),
      chalk(disc(190, 150, 26), 14),
      chalk("M88 206L150 206", 40),
      chalk("M168 206L208 206", 50),
    ],
    { opacity: keys([0, 1], [82, 1], [90, 0]) },
  ),
  shapes("stick", flow(...attitudes.map(([frame, arms]): [number, Shape[]] => [frame, stick(arms)]))),
  actor("teacher", { head: "headscarf", scarf: tones.gold, outfit: tones.blue }, attitudes, { at, size, length: 90 }),
);
