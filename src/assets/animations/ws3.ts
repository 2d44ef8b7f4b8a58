/*
 * Combines numbered bitmaps with a few drawn shapes into a school scene of 300 frames at 60 per
 * second. Clouds and birds live in a composition of their own, listed among the assets and shown
 * by the sky scene through the same id. The people, the flag and the board are placed over it.
 */
import { palette } from "../palette";
import { box, disc, type Shape } from "../shapes";
import { pictures } from "./bitmaps/ws3";
import { animation, bitmaps, composition, placing, scene, shapes } from "./lottie";
import { keys, steps, swing } from "./motion";
import type { Point } from "./path";

const END = 300;
/**
 * The number given to `put` picks the picture, so the order of `pictures` must stay as it is.
 */
const put = placing(pictures);
const SKY: Point = [2048, 900];

/**
 * The box gives the puffs a common flat base at y + 60, where the largest reach of a side puff
 * also ends.
 */
const cloud = (x: number, y: number): Shape => ({
  d: disc(x, y, 60) + disc(x + 84, y - 30, 78) + disc(x + 170, y, 56) + box(x - 10, y, 190, 60, 30),
  fill: palette.white,
});
/**
 * Shows the eye picture for 8 frames at a time, from 40 and from 160, and hides it otherwise. Both
 * eyes use these times, so they blink together.
 */
const blink = (name: string, eyes: number) =>
  put(name, eyes, [0, 0], { opacity: steps([0, 0], [40, 1], [48, 0], [160, 1], [168, 0]) });

/** Lessons on the school's grounds. */
export default animation(
  {
    nm: "3",
    v: "4.8.0",
    meta: { g: "Lumora", d: "Lessons before the school" },
    fr: 60,
    op: END,
    w: 2048,
    h: 2048,
    assets: [
      ...bitmaps(pictures),
      composition(
        "comp_0",
        END,
        shapes("far cloud", [cloud(480, 400)], { shift: swing(END, [0, 0], [90, 0]) }),
        shapes("near cloud", [cloud(1330, 470)], { shift: swing(END, [0, 0], [-70, 0]) }),
        put("first bird", 6, [0.5, 0.5], {
          scale: swing(END, [2.6, 2.6], [2.6, 1.2], 6),
          shift: swing(END, [0, 0], [120, -60]),
        }),
        put("second bird", 8, [0.5, 0.5], {
          scale: swing(END, [2, 1], [2, 2], 6),
          shift: swing(END, [0, 0], [-90, 40]),
        }),
      ),
    ],
  },
  shapes("halo", [{ d: disc(1024, 1024, 920), fill: palette.sky }]),
  scene("sky", "comp_0", SKY),
  put("flag", 1, [0, 1], { scale: swing(END, 1, [0.92, 1.01], 3) }),
  put("grounds", 0),
  put("board", 9),
  put("teacher", 2),
  put("pupil", 4, [0.5, 1], { scale: swing(END, 1, [1, 1.02], 3) }),
  put("mother", 3, [0.5, 1], { rotation: keys([60, 0], [110, -1.6], [200, -1.6], [250, 0]) }),
  blink("left eye", 5),
  blink("right eye", 7),
);
