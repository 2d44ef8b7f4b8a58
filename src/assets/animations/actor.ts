/*
 * Builds two layers from a list of poses: the figure, and a pair of skin-coloured lids that names
 * the figure as its parent and so follows its moves. Position and size go into the drawn
 * coordinates, which leaves `shift` free for motion. The remaining role options are spread last,
 * so they can replace the breathing.
 */
import { figure, type Person, type Pose } from "../figures";
import { palette } from "../palette";
import { disc, place, type Shape } from "../shapes";
import { type Layer, type LayerOptions, shapes } from "./lottie";
import { steps, swing } from "./motion";
import { flow } from "./parts";
import type { Point } from "./path";

interface Role extends LayerOptions {
  at: Point;
  size?: number;
  legs?: boolean;
  length: number;
  /**
   * The lids show for 4 frames from here and for 3 frames starting 34 later. With 84 and a length
   * of 105, the second blink at 118 falls after the end.
   */
  blinks?: number;
}
/**
 * A person who breathes, blinks and takes one pose after the other. `at` is the top left corner of the figure's box.
 */
export function actor(name: string, person: Person, poses: [frame: number, pose: Pose][], role: Role): Layer[] {
  const {
    at: [x, y],
    size = 1,
    legs = true,
    length,
    blinks = length * 0.4,
    ...options
  } = role;
  const attitudes = poses.map(([frame, pose]): [number, Shape[]] => [
    frame,
    place(figure(person, pose, legs), x, y, size),
  ]);
  // Breathing stretches the figure from its base, which therefore stays on the ground: at [60,
  // 120], size 1.04 and with legs, this gives [112, 336.32].
  const anchor: Point = [x + 50 * size, y + (legs ? 208 : 145) * size];
  const lids = [43, 57].map((eye) => ({ d: disc(eye, 38.5, 2.6), fill: palette.skin }));
  return [
    shapes(name, flow(...attitudes), { anchor, scale: swing(length, 1, [1, 1.015]), ...options }),
    shapes(`${name} blinks`, place(lids, x, y, size), {
      parent: name,
      opacity: steps([0, 0], [blinks, 1], [blinks + 4, 0], [blinks + 34, 1], [blinks + 37, 0]),
    }),
  ];
}
