import { palette } from "../palette";
import { disc } from "../shapes";
import { animation, shapes } from "./lottie";
import { steady } from "./motion";

/** A quarter of a ring around the middle of the canvas, open to the left or to the right. */
function arc(radius: number, width: number, side: 1 | -1): string {
  const at = (r: number, along: number, up: number) => `${250 + side * r * along} ${250 + r * up}`;
  const [half, bend, far] = [Math.SQRT1_2, 0.3905, 1.0237]; // the handles of an eighth-turn to each side
  const curve = (r: number, up: 1 | -1) =>
    `C${at(r, far, -up * bend)} ${at(r, far, up * bend)} ${at(r, half, up * half)}`;
  const [outer, inner] = [radius + width / 2, radius - width / 2];
  return `M${at(outer, half, -half)}${curve(outer, 1)}L${at(inner, half, half)}${curve(inner, -1)}Z`;
}

const waves = (radius: number, opacity: ReturnType<typeof steady>) =>
  ([-1, 1] as const).map((side) => ({ d: arc(radius, 38, side), fill: palette.red, opacity }));

export default animation(
  { nm: "Live Icon Lottie", w: 500, h: 500, op: 30, chars: [] },
  shapes(
    "waves",
    [
      ...waves(205, steady([11, 0], [21, 1], [30, 0])),
      ...waves(125, steady([5, 0], [16, 1])),
      { d: disc(250, 250, 52), fill: palette.red, opacity: steady([0, 0], [11, 1]) },
    ],
    { until: 300 },
  ),
);
