/*
 * Builds four scenes of 240 by 180 from figures and objects laid over one shared backdrop. The
 * shapes are put together while the module loads, and the drawing callback just joins them to the
 * scenery, so a caller's colours have no effect here. For the same reason the constants and
 * helpers have to stand above the scenes that use them. Objects are drawn in coordinates of their
 * own, and `place` moves and scales them into the scene.
 */
import { drawing } from "../../drawing";
import { type Arm, figure, type Person } from "../../figures";
import { palette, type Tone, tones } from "../../palette";
import { box, disc, place, type Shape } from "../../shapes";
import { block, palm, star } from "../../solids";
import { mortarboard } from "../menu/people";

/** The soft ground that these scenes share. */
const scenery: Shape[] = [
  { d: disc(120, 92, 84), fill: palette.sky },
  { d: disc(120, 168, 98, 7), fill: palette.paperDark },
];

const scene = (shapes: Shape[]) => drawing("0 0 240 180", () => [...scenery, ...shapes], { width: 240, height: 180 });

/**
 * The cap is drawn around x 36.65 and the figure around x 50, so the cap is shifted until both
 * middles meet. With x 40 and size 0.62 the figure's middle is 40 + 31 = 71, and the cap starts at
 * 33.28 with scale 1.029, which gives 71 again. A `wear` in `person` replaces the tunic.
 */
const graduate = (person: Person, x: number, y: number, size = 0.8): Shape[] => [
  ...place(figure({ wear: "tunic", ...person }, "rest"), x, y, size),
  ...place(mortarboard(tones.hair, tones.gold), x + 50 * size - 36.65 * size * 1.66, y - size * 14, size * 1.66),
];

/**
 * The middle graduate comes last to stand in front; 86 + 50 * 0.68 puts it at 120, half the
 * scene's width.
 */
export const ILAlumni = scene([
  ...graduate({ head: "headscarf", outfit: tones.blue }, 40, 40, 0.62),
  ...graduate({ head: "hair", outfit: tones.red }, 138, 40, 0.62),
  ...graduate({ head: "hair", outfit: tones.green }, 86, 26, 0.68),
]);

/**
 * Three of the four dots are green, as if three digits were typed. The last key row has one key,
 * which makes ten. The shackle precedes the lock's body, whose top at 46 hides the shackle's ends
 * at 50.
 */
export const ILPinCode = scene([
  ...block([84, 12, 72, 156], tones.slate, 11, 12),
  { d: box(90, 24, 60, 130, 4), fill: palette.white },
  { d: box(110, 16.4, 20, 3, 1.5), fill: palette.slateDark },
  { d: disc(120, 161, 3.6), fill: palette.slateDark },
  ...[100, 113.3, 126.6, 140].map((x, index) => ({
    d: disc(x, 78, 3.8),
    fill: index < 3 ? palette.green : palette.paperDark,
  })),
  ...[94, 109, 124, 139].flatMap((y, row) =>
    (row < 3 ? [101, 120, 139] : [120]).map((x) => ({ d: box(x - 7, y - 4, 14, 10, 3), fill: palette.paper })),
  ),
  { d: "M109 50L109 42C109 28 131 28 131 42L131 50L126 50L126 42C126 35 114 35 114 42L114 50Z", fill: palette.slate },
  ...block([105, 46, 30, 22], tones.gold, 4, 9),
  { d: disc(120, 55, 3) + box(118.6, 55, 2.8, 7, 1), fill: palette.hairDark },
]);

/** A mosque of 100 by 84 whose doorstep lies at 50, 84. */
const mosque = (roof: Tone): Shape[] => [
  ...[8, 84].flatMap((x) => [
    ...block([x, 26, 8, 58], tones.lavender, 0, 3),
    {
      d: `M${x + 4} 8C${x + 5} 16 ${x + 10} 18 ${x + 10} 26L${x - 2} 26C${x - 2} 18 ${x + 3} 16 ${x + 4} 8Z`,
      fill: roof[0],
    },
    { d: box(x - 2, 40, 12, 3, 1), fill: roof[1] },
  ]),
  ...block([22, 46, 56, 38], tones.white, 0, 14),
  { d: "M50 6C53 17 74 22 74 40L74 46L26 46L26 40C26 22 47 17 50 6Z", fill: roof[0] },
  { d: "M50 6C53 17 74 22 74 40L74 46L62 46C64 30 58 18 50 6Z", fill: roof[1] },
  { d: box(19, 45, 62, 4, 1.5), fill: palette.gold },
  { d: "M42 84L42 66Q42 58 50 55Q58 58 58 66L58 84Z", fill: roof[1] },
  ...[27, 65].map((x) => ({
    d: `M${x} 74L${x} 65Q${x} 61 ${x + 4} 59Q${x + 8} 61 ${x + 8} 65L${x + 8} 74Z`,
    fill: palette.blue,
  })),
];

/**
 * The doorstep lands at 122, 113, just inside the green block that starts at 112 and has its
 * middle at 122 too.
 */
export const ILWakaf = scene([
  ...place(palm, 36.4, 8.4, 1.672),
  ...block([66, 112, 112, 9], tones.leaf, 4.5, 30),
  ...place(mosque(tones.green), 72, 29),
]);

const give: readonly [Arm, Arm] = [
  [36, 106, 80, 108],
  [84, 100, 92, 84],
];

const sack: Shape[] = [
  {
    d: "M11 6C10 1 26 1 25 6L23 11C33 16 36 24 36 31C36 39 28 42 18 42C8 42 0 39 0 31C0 24 3 16 13 11Z",
    fill: palette.wood,
  },
  { d: "M25 6L23 11C33 16 36 24 36 31C36 39 28 42 18 42C28 36 29 20 20 11Z", fill: palette.woodDark },
  { d: box(10, 9.4, 16, 3, 1.5), fill: palette.gold },
  { d: star(17, 27, 7), fill: palette.leafLight },
];

/**
 * Both givers share one pose, and the second is mirrored, so their arms meet in the middle. Their
 * offsets 45 and 195 lie 75 either side of 120, and the sack's middle is 105.6 + 18 * 0.8 = 120.
 */
export const ILZakat = scene([
  ...place(figure({ head: "white cap", outfit: tones.green, beard: true }, give), 45, 18, 0.72),
  ...place(figure({ head: "headscarf", outfit: tones.red, scarf: tones.gold }, give), 195, 18, 0.72, true),
  ...place(sack, 105.6, 61, 0.8),
]);
