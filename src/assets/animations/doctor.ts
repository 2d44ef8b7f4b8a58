import { palette } from "../palette";
import { disc } from "../shapes";
import { pictures } from "./bitmaps/doctor";
import { animation, bitmaps, placing, shapes } from "./lottie";
import { keys, steps, swing } from "./motion";

const END = 301.000012259981;

const put = placing(pictures);

/**
 * For each person, the numbers of the pictures of their head and their closed eyes. The people nod and blink in turn.
 */
const staff: [head: number, lids: number][] = [
  [2, 0],
  [4, 3],
  [6, 5],
  [10, 9],
];
const faces = staff.flatMap(([head, lids], index) => {
  const [nod, blink] = [20 + index * 66, 34 + index * 23];
  return [
    put(`head ${index}`, head, [0.5, 1], {
      rotation: keys([nod, 0], [nod + 14, index % 2 ? 5 : -5], [nod + 34, index % 2 ? 5 : -5], [nod + 50, 0]),
    }),
    put(`blink ${index}`, lids, [0, 0], {
      opacity: steps([0, 0], [blink, 1], [blink + 4, 0], [blink + 130, 1], [blink + 134, 0]),
    }),
  ];
});
const lamp = (index: number, first: number) =>
  put(`lamp ${index}`, index, [0.5, 1], { scale: 3.4, opacity: swing(END, first, 1 - first, 10) });

/** The people of a clinic, under a beating heart. */
export default animation(
  {
    nm: "Frontliners",
    v: "5.5.7",
    meta: { g: "Lumora", d: "Front-line health workers before their clinic" },
    fr: 29.9700012207031,
    op: END,
    w: 500,
    h: 500,
    assets: bitmaps(pictures),
  },
  shapes("halo", [{ d: disc(250, 250, 225), fill: palette.sky }]),
  put("staff", 12),
  [lamp(7, 0), lamp(8, 1)],
  faces,
  put("tree", 11, [0.5, 1], { rotation: swing(END, -2, 3, 4) }),
  // A picture of one dark point, stretched to the string that the heart hangs on.
  put("string", 13, [0, 0], { scale: [2, 40] }),
  put("heart", 1, [0.5, 1], { scale: swing(END, 1, 1.14, 10) }),
);
