import { limb } from "../src/assets/figures";
import { book, cloud, slab, sparkle, tree } from "../src/assets/illustrations/things";
import { pot, shelf, shop } from "../src/assets/illustrations/work";
import { palette, type Tone, tones } from "../src/assets/palette";
import { box, disc, place, poly, type Shape } from "../src/assets/shapes";
import { ball, lines, star } from "../src/assets/solids";
import type { Picture, Pictures } from "./picture";

/** What the shop sells, each in a box of 100 by 100. */

const shoe = ([light, dark]: Tone): Shape[] => [
  { d: "M10 40C18 46 28 46 36 38L62 54C76 58 90 58 90 72L10 72Z", fill: light },
  { d: "M62 54C76 58 90 58 90 72L60 72C66 68 66 60 62 54Z", fill: dark },
  ...[0, 1, 2].map((at) => ({ d: limb(40 + at * 8, 50 + at * 5, 46 + at * 8, 43 + at * 5, 2.6), fill: palette.white })),
  { d: "M16 66C26 66 30 58 32 50", stroke: palette.white, strokeWidth: 3 },
  { d: box(7, 70, 86, 9, 4.5), fill: palette.white },
  { d: box(7, 76, 86, 4, 2), fill: palette.paperDark },
];

const jar = (cap: Tone, content: Tone): Shape[] => [
  ...slab(26, 28, 48, 58, 9, content),
  ...slab(28, 16, 44, 13, 3, cap),
  ...slab(26, 44, 48, 26, 0, tones.white, 0.2),
];

const chilli = (x: number, y: number): Shape[] => [
  {
    d: `M${x} ${y}C${x + 14} ${y + 2} ${x + 18} ${y - 6} ${x + 22} ${y - 12}C${x + 22} ${y + 4} ${x + 8} ${y + 12} ${x} ${y}Z`,
    fill: palette.red,
  },
  { d: limb(x + 21, y - 11, x + 25, y - 16, 2.6), fill: palette.green },
];

const batik: Shape[] = [
  ...slab(14, 22, 72, 58, 3, tones.wood, 0.16),
  ...[32, 50, 68].flatMap((y, row) =>
    [26, 42, 58, 74].map((x, at) => ({
      d: star(x, y, 7, 4, 0.5),
      fill: (row + at) % 2 ? palette.gold : palette.white,
    })),
  ),
  { d: box(14, 72, 72, 8, 1), fill: "#7f5227" },
  { d: box(14, 22, 72, 4, 1), fill: "#7f5227" },
];

const vegetables: Shape[] = [
  ...ball(34, 44, 17, tones.leaf),
  ...ball(56, 38, 17, tones.green),
  ...ball(74, 50, 12, tones.red),
  { d: poly([70, 39], [74, 34], [78, 39], [74, 42]), fill: palette.greenDark },
  ...[0, 1].flatMap((at) => [
    { d: limb(42 + at * 14, 30 - at * 2, 50 + at * 14, 60, 8), fill: "#f0913a" },
    { d: limb(42 + at * 14, 30 - at * 2, 39 + at * 14, 16, 3), fill: palette.green },
  ]),
  { d: "M12 54L88 54L80 84Q79 87 76 87L24 87Q21 87 20 84Z", fill: palette.wood },
  { d: "M66 54L88 54L80 84Q79 87 76 87L62 87Z", fill: palette.woodDark },
  ...[63, 73].map((y) => ({ d: box(16, y, 68, 3, 1.5), fill: "#7f5227" })),
];

const babySuit: Shape[] = [
  {
    d: "M34 20L42 16Q50 26 58 16L66 20L86 40L75 51L68 45L68 64Q68 84 50 84Q32 84 32 64L32 45L25 51L14 40Z",
    fill: palette.gold,
  },
  { d: "M58 16L66 20L86 40L75 51L68 45L68 64Q68 82 54 84Q60 60 56 18Z", fill: palette.goldDark },
  ...[72, 76].map((y, at) => ({ d: disc(44 + at * 12, y, 2.2), fill: palette.white })),
  { d: star(47, 46, 10), fill: palette.white },
];

const goldBar = (x: number, y: number): Shape[] => [
  { d: poly([x + 6, y], [x + 38, y], [x + 44, y + 18], [x, y + 18]), fill: palette.gold },
  { d: poly([x + 28, y], [x + 38, y], [x + 44, y + 18], [x + 32, y + 18]), fill: palette.goldDark },
  { d: box(x + 11, y + 7, 14, 4, 1), fill: palette.goldDark },
];

const cake: Shape[] = [
  { d: disc(50, 82, 44, 7), fill: palette.paperDark },
  ...slab(16, 44, 68, 36, 6, tones.wood),
  { d: box(16, 58, 68, 7), fill: palette.white },
  {
    d: "M16 50Q16 38 26 38L74 38Q84 38 84 50Q84 58 76 56Q72 50 67 56Q61 62 56 55Q50 48 44 55Q38 62 32 55Q28 50 24 56Q16 58 16 50Z",
    fill: palette.white,
  },
  ...[32, 50, 68].flatMap((x) => ball(x, 34, 6, tones.red)),
];

const knit: Shape[] = [
  ...ball(44, 54, 28, tones.blue),
  ...[0, 10, 20].map((at) => ({
    d: `M${20 + at} 64C${28 + at} 60 ${36 + at} 50 ${38 + at} 36`,
    stroke: palette.sky,
    strokeWidth: 2.6,
  })),
  { d: limb(58, 76, 84, 20, 4), fill: palette.wood },
  { d: limb(70, 80, 62, 18, 4), fill: palette.woodDark },
  ...[...ball(85, 18, 5, tones.red), ...ball(61, 16, 5, tones.red)],
  { d: "M52 80C66 90 80 84 90 88", stroke: palette.blueDark, strokeWidth: 3 },
];

const parcel: Shape[] = [
  ...slab(14, 34, 72, 50, 3, tones.wood),
  { d: poly([14, 34], [26, 20], [74, 20], [86, 34]), fill: "#dba468" },
  { d: poly([43, 34], [46, 20], [54, 20], [57, 34]), fill: palette.leafLight },
  { d: box(43, 34, 14, 18), fill: palette.leafLight },
  ...lines(22, 68, [22, 14], palette.white),
];

const computer: Shape[] = [
  ...slab(12, 20, 76, 50, 4, tones.slate, 0.1),
  { d: box(17, 25, 66, 40, 2), fill: palette.sky },
  ...lines(24, 34, [34, 46, 22], palette.blue, 9, 4),
  ...slab(42, 70, 16, 10, 0, tones.slate),
  ...slab(30, 79, 40, 6, 3, tones.slate),
];

const fish: Shape[] = [
  { d: poly([66, 50], [90, 32], [86, 50], [90, 70]), fill: palette.blueDark },
  { d: "M8 52C20 28 52 26 72 50C52 76 20 76 8 52Z", fill: palette.blue },
  { d: "M8 52C20 62 52 66 72 50C52 76 20 76 8 52Z", fill: palette.blueDark },
  { d: "M40 33Q52 20 60 38Z", fill: palette.blueDark },
  ...[44, 54].map((x) => ({ d: `M${x} 42Q${x + 7} 51 ${x} 60`, stroke: palette.sky, strokeWidth: 2.6 })),
  { d: disc(24, 48, 4.4), fill: palette.white },
  { d: disc(23, 48, 2.2), fill: palette.hairDark },
];

const drink: Shape[] = [
  { d: limb(52, 42, 64, 10, 4), fill: palette.red },
  { d: poly([26, 26], [74, 26], [67, 86], [33, 86]), fill: palette.white },
  { d: poly([28, 40], [72, 40], [67, 86], [33, 86]), fill: "#f0913a" },
  { d: poly([60, 40], [72, 40], [67, 86], [58, 86]), fill: "#d97a24" },
  ...slab(36, 48, 12, 12, 2, tones.white),
  ...slab(46, 62, 12, 12, 2, tones.white),
];

const bag: Shape[] = [
  { d: "M36 36C36 10 64 10 64 36", stroke: palette.greenDark, strokeWidth: 5 },
  ...slab(20, 34, 60, 52, 4, tones.green),
  { d: star(46, 60, 13), fill: palette.gold },
];

const leaf = (x: number, y: number, size: number, mirrored: boolean): Shape[] =>
  place(
    [
      { d: "M0 0C2 -16 14 -22 28 -22C28 -8 16 2 0 0Z", fill: palette.green },
      { d: "M0 0Q14 -8 28 -22C28 -8 16 2 0 0Z", fill: palette.greenDark },
    ],
    x,
    y,
    size,
    mirrored,
  );

const herbs: Shape[] = [
  ...leaf(50, 36, 0.9, false),
  ...leaf(50, 36, 0.9, true),
  { d: "M20 48L80 48C80 70 70 82 50 82C30 82 20 70 20 48Z", fill: palette.paper },
  { d: "M62 48L80 48C80 70 70 82 50 82C62 74 64 62 62 48Z", fill: palette.paperDark },
  { d: box(15, 42, 70, 8, 4), fill: palette.white },
  ...slab(36, 80, 28, 6, 2, tones.paper),
  { d: limb(64, 40, 84, 16, 7), fill: palette.wood },
];

const wheel: Shape[] = [
  ...ball(50, 52, 38, tones.hair),
  ...ball(50, 52, 25, tones.paper),
  ...[0, 1, 2, 3, 4].map((at) => {
    const angle = (at * Math.PI * 2) / 5;
    return { d: limb(50, 52, 50 + 20 * Math.sin(angle), 52 - 20 * Math.cos(angle), 6), fill: palette.slate };
  }),
  ...ball(50, 52, 7, tones.gold),
];

/** A picture with a coloured background, so that it fills its tile as a photo does. */
const tile = (shapes: Shape[], ground: string = palette.sky): Picture => ({
  box: [100, 100],
  scale: 3,
  ground,
  shapes: place(shapes, 7, 7, 0.86),
});

/** An advertisement: a few words beside the things. */
const banner = (ground: string, ink: string, words: [string, string], things: Shape[]): Picture => ({
  box: [220, 100],
  scale: 4,
  ground,
  shapes: [{ d: disc(172, 52, 66), fill: palette.white, opacity: 0.25 }, ...things],
  words: words.map((text, row) => ({ text, x: 64, y: 48 + row * 16, size: 14 - row * 4, fill: ink })),
});

const folder = "src/features/marketplace/images";

const drawn: Pictures = {
  shoes: tile(place(shoe(tones.red), 0, -8)),
  sambal: tile([...jar(tones.gold, tones.red), ...chilli(38, 60)], palette.leafLight),
  batik: tile(batik, palette.lavender),
  novel: tile(
    [...place(book(0, 0, 46, 64, tones.green), 28, 18), ...[{ d: star(52, 60, 11), fill: palette.gold }]],
    palette.leafLight,
  ),
  vegetables: tile(vegetables, palette.leafLight),
  baby: tile(babySuit),
  gold: tile([...goldBar(28, 34), ...goldBar(6, 54), ...goldBar(50, 54), sparkle(78, 26, 9)], palette.lavenderDark),
  cake: tile(cake, "#f9dfe2"),
  knit: tile(knit, palette.leafLight),
  parcel: tile(parcel, palette.lavenderDark),
  shelf: tile(place(shelf, 12, 12, 0.76), palette.lavender),
  shop: tile(place(shop(), 12, 10, 0.76)),
  computer: tile(computer, palette.lavenderDark),
  fish: tile(fish),
  drink: tile(drink, "#fff3c4"),
  bag: tile(bag, palette.leafLight),
  herbs: tile(herbs, palette.leafLight),
  pot: tile(place(pot, 14, 12, 0.72), "#f9dfe2"),
  wheel: tile(wheel),
  shop_front: {
    box: [150, 100],
    scale: 4,
    ground: palette.sky,
    shapes: [
      ...cloud(28, 24, 30),
      ...cloud(126, 34, 24),
      { d: box(0, 86, 150, 14), fill: palette.leaf },
      ...tree(22, 90, 46),
      ...tree(128, 90, 40),
      ...place(shop(), 40, 18, 0.7),
    ],
  },
  banner_mart: banner(
    palette.greenDark,
    palette.white,
    ["Al-ZamrudinMart", "Belanja dekat rumah"],
    [...tree(136, 92, 30), ...tree(212, 92, 34), ...place(shop(), 134, 16, 0.76)],
  ),
  banner_harvest: banner(
    palette.gold,
    palette.hairDark,
    ["Panen Segar", "Langsung dari kebun"],
    [...cloud(150, 20, 30), ...place(vegetables, 124, 4, 0.94)],
  ),
  banner_batik: banner(
    "#f9dfe2",
    palette.hairDark,
    ["Batik Santri", "Dibuat dengan tangan"],
    [...place(batik, 122, 0), sparkle(206, 16, 6)],
  ),
};

export const market: Pictures = Object.fromEntries(
  Object.entries(drawn).map(([name, picture]) => [`${folder}/${name}.png`, picture]),
);
