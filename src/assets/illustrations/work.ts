/*
 * Holds the tools and places that stand beside a person, as shape lists built once when the module
 * loads; `shop` is a function because its awning can change colour. Coordinates are absolute
 * within the box of 100 by 100, so a caller has to place the whole list elsewhere. Lists run from
 * back to front, and many joints rely on that: legs, stems and tails start underneath the part
 * that is painted after them.
 */
import { limb } from "../figures";
import { palette, type Tone, tones } from "../palette";
import { box, disc, place, poly, type Shape } from "../shapes";
import { ball } from "../solids";
import { arch, book, done, mortarboard, openBook, paper, slab } from "./things";

/** What people work with, each in a box of 100 by 100 and standing on its lower edge. */

const line = (x: number, y: number, width: number, fill: string = palette.leafLight): Shape => ({
  d: box(x, y, width, 3.4, 1.7),
  fill,
});

/**
 * The legs start at 62 and the board reaches down to 72, so it hides their upper ends.
 */
export const blackboard: Shape[] = [
  ...slab(16, 62, 5, 38, 1, tones.wood, 0.4),
  ...slab(79, 62, 5, 38, 1, tones.wood, 0.4),
  ...slab(4, 8, 92, 64, 3, tones.wood, 0.1),
  { d: box(9, 13, 82, 54, 1), fill: palette.greenDark },
  line(17, 23, 34),
  line(17, 34, 50),
  line(17, 45, 42),
  { d: "M70 56L82 56L76 45Z", fill: palette.gold },
  ...slab(40, 68, 24, 4, 1, tones.paper),
];

/**
 * The microphone's stem comes first, so that the desk top from 36 to 43 covers its lower end at
 * 38.
 */
export const lectern: Shape[] = [
  { d: limb(66, 38, 74, 20, 2.4), fill: palette.slateDark },
  ...ball(75, 18, 4.5, tones.slate),
  ...slab(22, 44, 56, 56, 2, tones.wood),
  { d: poly([14, 42], [86, 42], [80, 52], [20, 52]), fill: palette.woodDark },
  ...slab(14, 36, 72, 7, 2, tones.wood),
  ...mortarboard(47, 74, 30, tones.gold),
];

/**
 * The body is 0.6 of the width high, but the tail starts at 0.5, so the body covers the joint.
 * `tail` is an x in the whole picture, not an offset from the bubble's own x.
 */
const bubble = (x: number, y: number, width: number, tone: Tone, tail: number): Shape[] => [
  { d: poly([tail, y + width * 0.5], [tail + 12, y + width * 0.5], [tail + 2, y + width * 0.8]), fill: tone[0] },
  ...slab(x, y, width, width * 0.6, width * 0.16, tone, 0.2),
];

/**
 * The lower bubble's tail ends at 52 + 60 * 0.8 = 100, the lower edge of the box. Its dots are
 * centred on the body, at 36 + 30 = 66 and 52 + 18 = 70.
 */
export const talk: Shape[] = [
  ...bubble(4, 10, 62, tones.blue, 14),
  line(14, 20, 40, palette.white),
  line(14, 29, 28, palette.white),
  ...bubble(36, 52, 60, tones.gold, 72),
  ...[52, 66, 80].map((x) => ({ d: disc(x, 70, 3.6), fill: palette.woodDark })),
];

/**
 * Red squares of 8 at steps of 16 leave equal white gaps on the barrier.
 */
export const gate: Shape[] = [
  ...slab(14, 30, 42, 70, 3, tones.paper),
  ...slab(10, 22, 50, 10, 3, tones.green),
  { d: box(20, 40, 22, 24, 2), fill: palette.blue },
  ...slab(60, 60, 10, 40, 2, tones.slate, 0.4),
  { d: box(52, 64, 48, 8, 3), fill: palette.white },
  ...[58, 74, 90].map((x) => ({ d: box(x, 64, 8, 8), fill: palette.red })),
];

/** A Quran on its wooden stand. */
export const rehal: Shape[] = [
  { d: limb(26, 56, 74, 97, 7), fill: palette.woodDark },
  { d: limb(74, 56, 26, 97, 7), fill: palette.wood },
  ...openBook(50, 70, 92),
];

/**
 * The handle looks open because a sky-coloured box lies on it, the same colour that `atWork` puts
 * behind the tool. The case then hides its lower end. Both bars of the cross share the ball's
 * middle, 50 and 66.
 */
export const firstAid: Shape[] = [
  { d: box(34, 24, 32, 18, 6), fill: palette.slate },
  { d: box(40, 30, 20, 14, 3), fill: palette.sky },
  ...slab(8, 36, 84, 64, 8, tones.white, 0.2),
  { d: box(8, 60, 84, 3), fill: palette.paperDark },
  ...ball(50, 66, 19, tones.green),
  { d: box(46, 54, 8, 24, 1), fill: palette.white },
  { d: box(38, 62, 24, 8, 1), fill: palette.white },
];

/**
 * The sheet is asked for with 0 lines, since the rows with ticks are drawn here. The first two
 * badges are green and the last is gold.
 */
export const clipboard: Shape[] = [
  ...slab(16, 10, 68, 90, 5, tones.wood, 0.14),
  ...paper(22, 18, 56, 76, 0),
  ...slab(36, 4, 28, 13, 4, tones.slate),
  ...[34, 54, 74].flatMap((y, row) => [
    ...done(34, y, 6.5, row < 2 ? tones.green : tones.gold),
    line(46, y - 2, 25, palette.paperDark),
  ]),
];

export const shelf: Shape[] = [
  ...slab(4, 4, 92, 96, 3, tones.wood, 0.08),
  ...[0, 1, 2].flatMap((row) => {
    // Where the books of this row stand: 34, 64 or 94.
    const floor = 34 + row * 30;
    // Seven colours for six books, so no colour repeats within a row.
    const colours = [tones.green, tones.gold, tones.red, tones.blue, tones.leaf, tones.lavender, tones.slate];
    return [
      { d: box(9, floor - 25, 82, 25, 1), fill: "#7f5227" },
      ...Array.from({ length: 6 }, (_, at) => {
        // Varies the heights in a fixed pattern, so the picture is the same each time. The
        // remainder is 0 to 3, which gives 15 to 22.2 and stays below the 25 of the compartment.
        // The first row begins 15, 17.4, 19.8, 22.2.
        const height = 15 + ((at * 5 + row * 3) % 4) * 2.4;
        // At 10 wide the books are taller than wide, so `book` puts the label near the top. The
        // last one ends at 12 + 5 * 12.8 + 10 = 86, inside the compartment's edge at 91. Each row
        // starts three colours further on; the remainder stays within the list, so the fallback
        // just satisfies the type.
        return book(12 + at * 12.8, floor - height, 10, height, colours[(at + row * 3) % 7] ?? tones.green);
      }).flat(),
    ];
  }),
];

/**
 * The front window runs to 98, the end of the body, so the bus faces right.
 */
export const bus: Shape[] = [
  ...slab(2, 26, 96, 58, 9, tones.gold, 0.16),
  { d: box(2, 64, 96, 7), fill: palette.green },
  ...[9, 31, 53].map((x) => ({ d: box(x, 34, 18, 20, 3), fill: palette.sky })),
  { d: box(75, 34, 23, 44, 3), fill: palette.blueDark },
  { d: box(77, 36, 21, 26, 3), fill: palette.sky },
  ...[24, 70].flatMap((x) => [...ball(x, 86, 12, tones.hair), { d: disc(x, 86, 5), fill: palette.paperDark }]),
];

/**
 * The folded cloths are stacked upwards from 100, at 90, 83 and 76, each one unit further left.
 * The zeros in the last part are defaults for the type; the three rows give full triples.
 */
export const washer: Shape[] = [
  ...slab(10, 22, 64, 78, 5, tones.white, 0.2),
  { d: box(10, 36, 64, 2.5), fill: palette.paperDark },
  { d: box(16, 27, 20, 5, 2), fill: palette.slate },
  ...[56, 66].map((x) => ({ d: disc(x, 29.5, 2.8), fill: palette.green })),
  { d: disc(42, 68, 23), fill: palette.slate },
  { d: disc(42, 68, 18), fill: palette.sky },
  {
    d: "M24.5 70C32 64 36 76 44 70C50 66 54 74 59.5 70C59 80 52 86 42 86C32 86 25 80 24.5 70Z",
    fill: palette.blue,
  },
  ...[10, 17, 24].flatMap((up, at) =>
    slab(78 - at, 100 - up, 22, 6, 2, [tones.red, tones.gold, tones.leaf][at] ?? tones.red),
  ),
  ...[
    [82, 50, 5],
    [90, 38, 3.6],
    [80, 30, 2.6],
  ].map(([x = 0, y = 0, r = 0]) => ({ d: disc(x, y, r), fill: palette.sky })),
];

/**
 * The wide bar comes before the body, so just its ends stick out as handles. The middle wisp of
 * steam starts 6 higher than the others.
 */
export const pot: Shape[] = [
  ...[34, 50, 66].map((x, at) => ({
    d: `M${x} ${at === 1 ? 6 : 12}C${x - 8} 20 ${x + 8} 24 ${x} 34C${x + 12} 26 ${x - 2} 18 ${x} ${at === 1 ? 6 : 12}Z`,
    fill: palette.paperDark,
  })),
  ...slab(2, 60, 96, 9, 4, tones.slate),
  ...slab(14, 48, 72, 46, 10, tones.slate),
  ...slab(10, 42, 80, 9, 4, tones.paper),
  { d: box(43, 36, 14, 7, 3), fill: palette.red },
  ...slab(20, 94, 60, 6, 2, tones.red),
];

/**
 * The parts meet without gaps: the table top goes from 65 to 72, where the legs begin.
 */
export const desk: Shape[] = [
  ...slab(24, 26, 52, 36, 4, tones.slate, 0.14),
  { d: box(28, 30, 44, 28, 2), fill: palette.sky },
  { d: box(33, 36, 22, 3.4, 1.7), fill: palette.blue },
  { d: box(33, 43, 32, 3.4, 1.7), fill: palette.blue },
  { d: box(18, 60, 64, 5, 2.5), fill: palette.paperDark },
  ...slab(2, 65, 96, 7, 2, tones.wood),
  ...slab(8, 72, 7, 28, 1, tones.wood, 0.4),
  ...slab(85, 72, 7, 28, 1, tones.wood, 0.4),
];

/** A small shop with a striped awning. */
export const shop = (tone: Tone = tones.red): Shape[] => [
  ...slab(10, 36, 80, 64, 2, tones.lavender, 0.2),
  { d: box(18, 54, 32, 26, 2), fill: palette.sky },
  arch(71, 100, 20, 40, palette.wood),
  ...slab(8, 16, 84, 12, 3, tone),
  ...[0, 1, 2, 3, 4].map((at) => ({
    d: `M${6 + at * 17.6} 26L${23.6 + at * 17.6} 26L${23.6 + at * 17.6} 40C${23.6 + at * 17.6} 50 ${6 + at * 17.6} 50 ${6 + at * 17.6} 40Z`,
    fill: at % 2 ? palette.white : tone[0],
  })),
];

/**
 * The ribbon comes before the seal that covers its upper end. The cap is last because its tassel
 * hangs to about 50, over the sheet that starts at 40.
 */
export const diploma: Shape[] = [
  ...slab(6, 40, 88, 56, 4, tones.white, 0.14),
  { d: box(12, 46, 76, 44, 2), fill: palette.lavender },
  line(30, 54, 40, palette.gold),
  line(22, 64, 56, palette.paperDark),
  line(22, 73, 34, palette.paperDark),
  { d: poly([68, 82], [80, 82], [80, 100], [74, 95], [68, 100]), fill: palette.redDark },
  ...ball(74, 79, 9, tones.red),
  ...place(mortarboard(50, 22, 72), 0, 0),
];

/**
 * Three lying books, 14 high, fill 100 up to 58, and the foot of the open book's spine rests
 * there.
 */
export const books: Shape[] = [
  ...book(8, 86, 78, 14, tones.green),
  ...book(16, 72, 70, 14, tones.gold),
  ...book(10, 58, 66, 14, tones.red),
  ...openBook(46, 58, 74, tones.blue),
];
