import { pictures } from "./bitmaps/app_update";
import { animation, bitmaps, carrier, composition, picture, placing, scene } from "./lottie";
import { keys, steady } from "./motion";
import type { Point } from "./path";

const put = placing(pictures);
const COLUMN: Point = [360, 640];
const FIELD: Point = [1280, 370];
const FIELD_LIFE = 280;
const BEYOND = 1379;

/** One cloud of a column of clouds. It falls from the top of the column to the bottom. */
const cloud = (start: number, x: number) =>
  picture(`cloud ${start}`, "image_0", {
    parent: "column",
    start,
    from: start,
    until: start + 100,
    shift: steady([start, [x, -20]], [start + 100, [x, 640]]),
  });

/**
 * A column of falling clouds. It plays `rounds` times, each time from when the first cloud appears until the last one
 * is gone. Every round is written out, since some players ignore expressions.
 */
const column = (start: number, rounds: number, x: number) => {
  const [entry, exit] = [34 / 25, 96 / 25];
  const length = (FIELD_LIFE - start) / rounds;
  const clock = Array.from({ length: rounds }, (_, round): [number, number][] => [
    [start + round * length, entry],
    [start + (round + 1) * length - 0.01, exit],
  ]);
  return scene(`column ${start}`, "comp_1", COLUMN, {
    start,
    from: start,
    until: FIELD_LIFE,
    shift: [x, -455],
    scale: 2,
    time: steady(...clock.flat()),
    expression: "var $bm_rt; $bm_rt = loopOut('cycle');",
  });
};

const field = (start: number, x: number) =>
  scene(`clouds ${start}`, "comp_0", FIELD, {
    start,
    from: start,
    until: start + FIELD_LIFE,
    shift: [x, 0],
  });

/** A rocket climbs through clouds. */
export default animation(
  {
    nm: "Rocket wide",
    v: "4.8.0",
    meta: { g: "Lumora", d: "A rocket climbing through clouds" },
    fr: 25,
    op: 862,
    w: 1280,
    h: 370,
    assets: [
      ...bitmaps(pictures),
      composition("comp_1", 130, carrier("column"), cloud(0, 30), cloud(15, 240), cloud(30, 130)),
      composition("comp_0", FIELD_LIFE, column(0, 4, -60), column(60, 3, 700), column(30, 3, 330)),
    ],
  },
  picture("background", "image_3", { scale: [1280 / 360, 370 / 356], until: BEYOND }),
  carrier("base", { parent: "sky", shift: keys([0, [0, 320]], [12, [0, 0]]), until: BEYOND }),
  put("cloud band", 2, [0, 0], { parent: "base", until: BEYOND }),
  put("rocket", 1, [0, 0], {
    parent: "base",
    shift: keys([12, [0, -6]], [15, [0, 0]]),
    opacity: steady([0, 0], [6, 1]),
    until: BEYOND,
  }),
  [field(0, 0), field(279, 0), field(558, 0)],
  carrier("sky", { until: BEYOND }),
  [field(24, 190), field(303, 190), field(582, 190)],
);
