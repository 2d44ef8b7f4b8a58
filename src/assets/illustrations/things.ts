/*
 * A kit of reusable objects, each a function that returns shapes for a place and a size. Inner
 * measures are shares of the given size, so most details scale with the object, and shapes are
 * listed from back to front. Larger things are built from smaller ones: `slab` gives the shaded
 * box under many of them, and `mosque` combines slabs, domes and arches. The meaning of x and y
 * differs: a corner for box-like things, the foot for `tree`, `arch` and `openBook`, the middle
 * for round ones. `ring` returns a bare path instead of shapes, leaving the fill to its caller.
 */
import { limb } from "../figures";
import { palette, type Tone, tones } from "../palette";
import { box, disc, poly, type Shape } from "../shapes";
import { ball, block, tick } from "../solids";

/** A box with round corners; `shade` is the part of its width that lies in the shade. */
export const slab = (
  x: number,
  y: number,
  width: number,
  height: number,
  radius: number,
  tone: Tone,
  shade = 0.28,
): Shape[] => block([x, y, width, height], tone, radius, width * shade);

/**
 * The bright disc is moved up and left by 0.06 of the radius, so the darker one beneath shows as a
 * rim, widest at the lower right.
 */
export const coin = (x: number, y: number, radius: number): Shape[] => [
  ...ball(x, y, radius, tones.gold),
  { d: disc(x, y, radius * 0.66), fill: palette.goldDark },
  { d: disc(x - radius * 0.06, y - radius * 0.06, radius * 0.6), fill: "#ffe35c" },
  { d: box(x - radius * 0.12, y - radius * 0.36, radius * 0.24, radius * 0.72, radius * 0.1), fill: palette.goldDark },
];

/**
 * The two small discs sit at 0.13 and 0.87 of the width, equally far from both ends.
 */
export const banknote = (x: number, y: number, width: number, height: number): Shape[] => [
  ...slab(x, y, width, height, 2, tones.green),
  { d: disc(x + width / 2, y + height / 2, height * 0.28), fill: palette.leafLight },
  ...[0.13, 0.87].map((at) => ({ d: disc(x + width * at, y + height / 2, height * 0.09), fill: palette.leaf })),
];

/** Paper with lines of writing; the first line is a short heading. */
export function paper(
  x: number,
  y: number,
  width: number,
  height: number,
  lines = 4,
  ink: string = palette.goldDark,
): Shape[] {
  // The distance from one line to the next. Five lines on a height of 108 give 108 * 0.74 / 5,
  // about 16, and bars of 4.8; the bars never get thinner than 2. With no lines this is Infinity,
  // but then no row is made that would use it, so 0 gives a blank sheet.
  const gap = (height * 0.74) / lines;
  return [
    ...slab(x, y, width, height, 3, tones.lavender, 0.16),
    ...Array.from({ length: lines }, (_, line) => ({
      d: box(
        x + width * 0.16,
        y + height * 0.15 + gap * line,
        width * (line ? 0.62 : 0.34),
        Math.max(2, gap * 0.3),
        1.5,
      ),
      fill: ink,
    })),
  ];
}

/**
 * The margins depend on the width alone: 0.07 at the sides, 0.14 above and below. The height must
 * therefore be more than 0.28 of the width, or no screen is left.
 */
export const phone = (x: number, y: number, width: number, height: number, screen: string = palette.sky): Shape[] => [
  ...slab(x, y, width, height, width * 0.14, tones.slate, 0.12),
  { d: box(x + width * 0.07, y + width * 0.14, width * 0.86, height - width * 0.28, width * 0.06), fill: screen },
  { d: box(x + width * 0.38, y + width * 0.05, width * 0.24, width * 0.04, 1), fill: palette.hairDark },
];

/**
 * The height follows from the width: 104 gives 65.52.
 */
export const bankCard = (x: number, y: number, width: number, tone: Tone = tones.blue): Shape[] => [
  ...slab(x, y, width, width * 0.63, width * 0.08, tone),
  { d: box(x + width * 0.1, y + width * 0.12, width * 0.18, width * 0.14, width * 0.03), fill: palette.gold },
  { d: box(x + width * 0.1, y + width * 0.42, width * 0.5, width * 0.06, 1), fill: palette.white },
  { d: box(x + width * 0.7, y + width * 0.42, width * 0.18, width * 0.06, 1), fill: palette.white },
];

/** An open book seen from above; x and y are the foot of its spine. */
export function openBook(x: number, y: number, width: number, cover: Tone = tones.green): Shape[] {
  // `half` measures sideways from the spine; `u` is a hundredth of the width and serves for
  // heights and strokes.
  const [half, u] = [width / 2, width / 100];
  // One side of the book, mirrored by `side`. The path runs from the spine along the lower edge,
  // up the outer edge and back. `top` lifts it and `reach` shortens it: with a width of 64, a page
  // with 5 and 0.9 lies 3.2 higher than its cover and ends 28.8 from the spine instead of 32, so
  // the cover shows around it.
  const leaf = (side: 1 | -1, top: number, reach: number) => {
    const at = (share: number) => x + side * half * share * reach;
    const up = y - top * u;
    return `M${x} ${up}C${at(0.3)} ${up - 9 * u} ${at(0.7)} ${up - 10 * u} ${at(1)} ${up - 6 * u}L${at(1)} ${up - 44 * u}C${at(0.7)} ${up - 48 * u} ${at(0.3)} ${up - 47 * u} ${x} ${up - 38 * u}Z`;
  };
  // A line of writing whose outer end is 2 `u` higher than the inner one, to follow the slope of
  // the page. Rows go down by 9 `u`: the inner ends lie 43, 34 and 25 `u` above y.
  const line = (side: 1 | -1, row: number): Shape => ({
    d: limb(
      x + side * half * 0.2,
      y - (41 - row * 9) * u - 2 * u,
      x + side * half * 0.7,
      y - (43 - row * 9) * u - 2 * u,
      2.4 * u,
    ),
    fill: side < 0 ? palette.paperDark : "#c5c0d6",
  });
  // Covers first, then pages, then writing. `as const` keeps the sides as -1 and 1, which `line`
  // demands, instead of plain numbers.
  return [
    { d: leaf(-1, 0, 1), fill: cover[0] },
    { d: leaf(1, 0, 1), fill: cover[1] },
    { d: leaf(-1, 5, 0.9), fill: palette.white },
    { d: leaf(1, 5, 0.9), fill: palette.lavenderDark },
    ...([-1, 1] as const).flatMap((side) => [0, 1, 2].map((row) => line(side, row))),
  ];
}

/** A closed book standing or lying. */
export const book = (x: number, y: number, width: number, height: number, tone: Tone): Shape[] => [
  ...slab(x, y, width, height, 1.5, tone),
  ...(width > height
    ? [{ d: box(x + width * 0.1, y + height * 0.3, width * 0.16, height * 0.4, 1), fill: palette.leafLight }]
    : [{ d: box(x + width * 0.25, y + height * 0.14, width * 0.5, height * 0.14, 1), fill: palette.leafLight }]),
];

/** A star with four points. */
export const sparkle = (x: number, y: number, radius: number, fill: string = palette.gold): Shape => ({
  d: `M${x} ${y - radius}Q${x + radius * 0.14} ${y - radius * 0.14} ${x + radius} ${y}Q${x + radius * 0.14} ${y + radius * 0.14} ${x} ${y + radius}Q${x - radius * 0.14} ${y + radius * 0.14} ${x - radius} ${y}Q${x - radius * 0.14} ${y - radius * 0.14} ${x} ${y - radius}Z`,
  fill,
});

/** A tick in a round badge. */
export const done = (x: number, y: number, radius: number, tone: Tone = tones.green): Shape[] => [
  ...ball(x, y, radius, tone),
  tick(x, y, radius, palette.white),
];

/** A round-headed tree; x and y are the foot of its trunk. */
export const tree = (x: number, y: number, height: number, tone: Tone = tones.leaf): Shape[] => [
  ...slab(x - height * 0.05, y - height * 0.45, height * 0.1, height * 0.45, 1, tones.wood, 0.4),
  ...ball(x, y - height * 0.66, height * 0.34, tone),
];

/**
 * The three discs and the box all end at y + 0.16 of the width, for the middle disc -0.06 + 0.22,
 * which gives the cloud its flat base. Changing one radius means moving its middle too.
 */
export const cloud = (x: number, y: number, width: number, fill: string = palette.white): Shape[] =>
  [
    disc(x - width * 0.22, y, width * 0.16),
    disc(x, y - width * 0.06, width * 0.22),
    disc(x + width * 0.24, y + width * 0.01, width * 0.15),
    box(x - width * 0.38, y, width * 0.77, width * 0.16, width * 0.08),
  ].map((d) => ({ d, fill }));

/** A pointed dome, as mosques have it; x and y are the middle of its base. */
export const dome = (x: number, y: number, width: number, [light, dark]: Tone): Shape[] => {
  // Half the width, and the height from base to tip: a width of 46 gives 23 and 33.12.
  const [r, h] = [width / 2, width * 0.72];
  // From the tip down the right side. It bulges to the full `r` at about a quarter of the height
  // and narrows to 0.9 `r` at the base. It has no start of its own, so the path must already be at
  // the tip.
  const right = `C${x + r * 0.1} ${y - h * 0.82} ${x + r} ${y - h * 0.74} ${x + r} ${y - h * 0.26}C${x + r} ${y - h * 0.14} ${x + r * 0.96} ${y - h * 0.06} ${x + r * 0.9} ${y}`;
  // Goes on from the right end of the base, across it and up the mirrored side to the tip.
  const left = `L${x - r * 0.9} ${y}C${x - r * 0.96} ${y - h * 0.06} ${x - r} ${y - h * 0.14} ${x - r} ${y - h * 0.26}C${x - r} ${y - h * 0.74} ${x - r * 0.1} ${y - h * 0.82} ${x} ${y - h}Z`;
  // Both shapes use `right`, so the outer edge of the shade matches the dome exactly; the shade
  // then curves back to the tip from 0.4 `r`.
  return [
    { d: `M${x} ${y - h}${right}${left}`, fill: light },
    {
      d: `M${x} ${y - h}${right}L${x + r * 0.4} ${y}C${x + r * 0.62} ${y - h * 0.4} ${x + r * 0.4} ${y - h * 0.66} ${x} ${y - h}Z`,
      fill: dark,
    },
  ];
};

/** A window or door with a round head; x and y are the middle of its foot. */
export const arch = (x: number, y: number, width: number, height: number, fill: string): Shape => ({
  d: `M${x - width / 2} ${y}L${x - width / 2} ${y - height + width / 2}C${x - width / 2} ${y - height + width * 0.22} ${x - width * 0.28} ${y - height} ${x} ${y - height}C${x + width * 0.28} ${y - height} ${x + width / 2} ${y - height + width * 0.22} ${x + width / 2} ${y - height + width / 2}L${x + width / 2} ${y}Z`,
  fill,
});

/** The school's mosque in a box of 100 by 80, standing on its lower edge. */
export const mosque = (roof: Tone = tones.green): Shape[] => [
  ...[9, 83].flatMap((x) => [
    ...slab(x, 22, 8, 58, 0, tones.paper, 0.4),
    ...slab(x - 1.5, 34, 11, 3, 1, roof, 0.4),
    ...dome(x + 4, 22, 9, roof),
  ]),
  ...slab(20, 44, 60, 36, 0, tones.lavender, 0.24),
  ...slab(17, 41, 66, 5, 1.5, tones.paper),
  ...dome(50, 41, 46, roof),
  { d: disc(50, 6, 1.8), fill: palette.gold },
  arch(50, 80, 14, 25, roof[1]),
  ...[31, 69].map((x) => arch(x, 68, 8, 14, roof[0])),
];

/** A square academic cap with its tassel; x and y are the middle of its board. */
export const mortarboard = (x: number, y: number, width: number, [light, dark]: Tone = tones.green): Shape[] => {
  // A hundredth of the width, so the board is 100 `u` wide and 44 `u` high. It is painted over the
  // upper part of the cap. The cord ends 39 `u` to the right, the middle of the tassel that starts
  // at 35 and is 8 wide.
  const u = width / 100;
  return [
    {
      d: `M${x - 28 * u} ${y + 4 * u}L${x + 28 * u} ${y + 4 * u}L${x + 28 * u} ${y + 26 * u}C${x + 14 * u} ${y + 36 * u} ${x - 14 * u} ${y + 36 * u} ${x - 28 * u} ${y + 26 * u}Z`,
      fill: dark,
    },
    { d: poly([x, y - 22 * u], [x + 50 * u, y], [x, y + 22 * u], [x - 50 * u, y]), fill: light },
    { d: limb(x, y, x + 39 * u, y + 6 * u, 3 * u), fill: palette.gold },
    { d: limb(x + 39 * u, y + 6 * u, x + 39 * u, y + 28 * u, 3 * u), fill: palette.gold },
    { d: box(x + 35 * u, y + 27 * u, 8 * u, 12 * u, 2 * u), fill: palette.goldDark },
  ];
};

/** A part of a ring, clockwise between two angles in degrees from the top. */
export function ring(x: number, y: number, outer: number, inner: number, from: number, to: number): string {
  // One curve covers at most a quarter turn, since a single cubic strays from the circle on longer
  // arcs. 100 degrees become two curves of 50. `to` must be greater than `from`: equal angles give
  // no steps, and the next line would divide zero by zero.
  const steps = Math.ceil((to - from) / 90);
  const step = ((to - from) / steps) * (Math.PI / 180);
  const start = from * (Math.PI / 180);
  // The length of the control handles as a share of the radius, the usual value for drawing an arc
  // with a cubic curve. For a quarter turn it is about 0.5523.
  const bend = (4 / 3) * Math.tan(step / 4);
  // A point on the circle, with angle 0 at the top and growing clockwise, hence sine for x and
  // minus cosine for y. `along` moves it along the tangent by that share of the radius, which is
  // how the control points are found.
  const at = (radius: number, angle: number, along = 0) =>
    `${(x + radius * (Math.sin(angle) + along * Math.cos(angle))).toFixed(2)} ${(y - radius * (Math.cos(angle) - along * Math.sin(angle))).toFixed(2)}`;
  const arc = (radius: number, way: 1 | -1) =>
    Array.from({ length: steps }, (_, index) => {
      // Backwards, the same pieces come in reverse order with their ends swapped. From 0 to 180
      // the outer edge goes 0 to 90 to 180, and the inner one 180 to 90 to 0.
      const [a, b] =
        way > 0
          ? [start + index * step, start + (index + 1) * step]
          : [start + (steps - index) * step, start + (steps - index - 1) * step];
      // The first handle points onward from `a` and the second back from `b`, so their signs
      // differ, and `way` flips both for the return.
      return `C${at(radius, a, bend * way)} ${at(radius, b, -bend * way)} ${at(radius, b)}`;
    }).join("");
  // Out along the outer edge, a straight line inward, back along the inner edge. The opposite
  // directions also leave the hole open in a full turn under SVG's default fill rule.
  return `M${at(outer, start)}${arc(outer, 1)}L${at(inner, start + steps * step)}${arc(inner, -1)}Z`;
}
