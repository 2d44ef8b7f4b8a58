import { palette } from "../palette";
import { box, poly } from "../shapes";
import { animation, carrier, shapes } from "./lottie";
import { keys, steady } from "./motion";
import { halo, twinkles } from "./scenery";

const glass =
  "M140 104L260 104C260 150 236 176 212 200C236 224 260 250 260 296L140 296C140 250 164 224 188 200C164 176 140 150 140 104Z";
const plate = (y: number, edge: number) => [
  { d: box(124, y, 152, 24, 10), fill: palette.wood },
  { d: box(136, edge, 128, 6, 3), fill: palette.woodDark },
];
const TURN = 96;
const END = 120;

/** The sand runs down, and a half turn brings it back to the top: the last frame is the first one. */
export default animation(
  { nm: "waiting", op: END },
  halo(),
  carrier("hourglass", { anchor: [200, 200], rotation: keys([TURN, 0], [END, 180]) }),
  shapes("glass", [{ d: glass, fill: palette.white }], { parent: "hourglass" }),
  shapes("upper sand", [{ d: "M152 128C156 156 180 180 200 198C220 180 244 156 248 128Z", fill: palette.gold }], {
    parent: "hourglass",
    anchor: [200, 198],
    scale: steady([0, 1], [TURN - 6, 0]),
  }),
  shapes("lower sand", [{ d: "M152 272C156 244 180 220 200 202C220 220 244 244 248 272Z", fill: palette.gold }], {
    parent: "hourglass",
    anchor: [200, 296],
    scale: steady([0, 0], [TURN - 6, 1]),
  }),
  shapes("stream", [{ d: poly([198, 196], [202, 196], [202, 292], [198, 292]), fill: palette.goldDark }], {
    parent: "hourglass",
    opacity: steady([0, 0], [3, 1], [TURN - 10, 1], [TURN - 6, 0]),
  }),
  // The frame has light on both sides: light on one side only would jump to the other when the animation repeats.
  shapes("frame", [...plate(84, 102), ...plate(292, 292)], { parent: "hourglass" }),
  twinkles(END, palette.gold, [84, 150], [318, 118], [324, 262], [90, 268]),
);
