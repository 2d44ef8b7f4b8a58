import { bust, figure, type Person } from "../src/assets/figures";
import { staff } from "../src/assets/illustrations/staff";
import { banknote, coin, mosque, phone, ring, slab, sparkle } from "../src/assets/illustrations/things";
import { shop } from "../src/assets/illustrations/work";
import { palette, tones } from "../src/assets/palette";
import { box, disc, place, poly, type Shape } from "../src/assets/shapes";
import { darken, readable } from "../src/helpers/colour";
import type { Picture, Pictures } from "./picture";

/** A card with round corners and two waves, 320 by 210 points. It is dark enough for white text. */
function studentCard(colour: string): Picture {
  const light = readable(colour, "#fff");
  const wave = "M320 96C250 96 250 170 176 178C150 181 132 194 126 210L304 210Q320 210 320 194Z";
  return {
    box: [320, 210],
    scale: 2.5,
    shapes: [
      { d: box(0, 0, 320, 210, 16), fill: darken(light, 6) },
      { d: "M16 0L210 0C190 70 96 60 70 130C58 164 30 176 0 178L0 16Q0 0 16 0Z", fill: light },
      { d: wave, fill: light, opacity: 0.5 },
    ],
  };
}

/** A young woman who points to the words at her right. */
const invitation = (person: Person): Picture => ({
  box: [120, 148],
  scale: 3,
  shapes: place(
    figure(
      { head: "headscarf", ...person },
      [
        [12, 104, 36, 110],
        [88, 104, 106, 88],
      ],
      false,
    ),
    -2,
    -4,
    1.06,
  ),
});

/** A person's face and shoulders. The application cuts a circle out of this picture. */
const portrait = (person: Person): Picture => ({
  box: [100, 100],
  scale: 2,
  ground: palette.sky,
  shapes: place(bust(person), 4, 14, 0.92),
});

const people: Shape[] = [
  ...place(figure(staff.security, "rest", false), -2, 12, 0.78),
  ...place(figure(staff.paramedic, "rest", false), 84, 12, 0.78),
  ...place(bust({ ...staff.ustadz, outfit: tones.green }), 34, 28, 0.92),
];

const loan: Shape[] = [
  ...banknote(8, 14, 76, 36),
  ...banknote(16, 26, 76, 36),
  ...[0, 1, 2].flatMap((row) => slab(12, 84 - row * 9, 36, 8.4, 4, tones.gold)),
  ...coin(70, 74, 20),
];

const credit: Shape[] = [
  { d: ring(38, 36, 17, 12, -90, 90), fill: palette.woodDark },
  { d: poly([10, 34], [66, 34], [72, 94], [4, 94]), fill: palette.red },
  { d: poly([54, 34], [66, 34], [72, 94], [56, 94]), fill: palette.redDark },
  ...[24, 50].map((x) => ({ d: disc(x, 42, 3), fill: palette.woodDark })),
  ...phone(54, 38, 36, 60),
  sparkle(72, 66, 11),
];

/** A grown-up with a child. The background is dark where the application writes the name. */
const guardian: Shape[] = [
  { d: disc(160, 80, 86), fill: palette.green },
  { d: disc(160, 90, 58), fill: palette.greenLight },
  { d: "M0 92C60 80 140 92 200 84L200 100L0 100Z", fill: palette.leaf },
  ...place(
    figure({ head: "white cap", outfit: tones.lavender, trim: tones.gold, beard: true }, [
      [19, 100, 21, 128],
      [82, 106, 94, 124],
    ]),
    112,
    6,
    0.43,
  ),
  ...place(
    figure({ head: "headscarf", scarf: tones.gold, outfit: tones.blue }, [
      [14, 92, 6, 78],
      [81, 100, 79, 128],
    ]),
    149,
    30,
    0.32,
  ),
  sparkle(188, 22, 5),
  sparkle(104, 30, 4),
];

const charity: Shape[] = [
  { d: disc(160, 80, 86), fill: palette.blue },
  { d: disc(160, 90, 58), fill: "#6bb4e4" },
  { d: "M0 92C60 80 140 92 200 84L200 100L0 100Z", fill: palette.leaf },
  ...place(mosque(), 116, 24, 0.8),
  ...slab(84, 62, 30, 30, 3, tones.wood),
  { d: box(91, 66, 16, 3, 1.5), fill: "#6e4621" },
  ...coin(99, 55, 6.5),
  ...coin(108, 40, 5),
  sparkle(186, 14, 5),
];

const folder = "src/assets/images";

export const images: Pictures = {
  [`${folder}/card_blue_plain.png`]: studentCard(palette.blue),
  [`${folder}/card_red_plain.png`]: studentCard(palette.red),
  [`${folder}/card_orange_plain.png`]: studentCard("#f0913a"),
  [`${folder}/card_green_plain.png`]: studentCard(palette.green),
  [`${folder}/mbak.png`]: invitation({ scarf: tones.gold, outfit: tones.slate }),
  [`${folder}/mbak_kelvano.png`]: invitation({ scarf: tones.leaf, outfit: tones.green }),
  [`${folder}/profilerole/guru.png`]: portrait(staff.teacher),
  [`${folder}/professions.png`]: { box: [160, 120], scale: 3, shapes: people },
  [`${folder}/not-found.png`]: {
    box: [100, 100],
    scale: 1.6,
    shapes: place(shop(tones.slate), 4, 0, 0.92),
  },
  [`${folder}/loan.png`]: { box: [100, 100], scale: 2.4, shapes: loan },
  [`${folder}/credit.png`]: { box: [100, 100], scale: 2.4, shapes: credit },
  "src/assets/wali_asuh/wali_asuh_empty.png": {
    box: [200, 100],
    scale: 2.7,
    shapes: guardian,
    ground: palette.greenDark,
  },
  "src/assets/wali_asuh/ziswaf.png": {
    box: [200, 100],
    scale: 2.7,
    shapes: charity,
    ground: readable(palette.blueDark, "#fff"),
  },
};
