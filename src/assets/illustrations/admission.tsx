import { drawing, type Ink } from "../drawing";
import { figure, limb } from "../figures";
import { palette, type Tone, tones } from "../palette";
import { box, disc, place, poly, type Shape } from "../shapes";
import { school } from "./school";
import { banknote, coin, done, paper, ring, sparkle } from "./things";

const skin: Tone = ["#fbcf89", "#e59e6b"];

/** A leaf that grows from its foot at 0, 0 up to the left, lighter on its upper side. */
const leaf: Shape[] = [
  { d: "M0 0C-52 2 -84 -44 -70 -112C-28 -96 10 -52 0 0Z", fill: palette.leaf },
  { d: "M0 0C-10 -40 -36 -76 -70 -112C-28 -96 10 -52 0 0Z", fill: palette.leafLight },
];

/** Two pupils greet the visitor, in the colours of the institution. */
function pesantren({ colors: { primary, primaryLight, secondary } }: Ink): Shape[] {
  const cloth: Tone = [`${secondary}CC`, secondary];
  const trim: Tone = [primaryLight, primary];
  const man: Shape[] = [
    ...figure({ head: "white cap", outfit: cloth, trim, skin }, "greet", false),
    // Nobody would see a plain white cap on a white screen.
    { d: "M33 13C40 8 60 8 67 13L69 30C58 25 42 25 31 30Z", fill: "#efefef" },
    { d: "M58 9.8C62 10.5 65 11.5 67 13L69 30C65.5 28.4 62 27.4 58 26.8Z", fill: "#dfdfdf" },
    { d: "M31.5 25L31 30C42 25 58 25 69 30L68.5 25C58 20 42 20 31.5 25Z", fill: primaryLight },
  ];
  const woman = figure(
    { head: "headscarf", scarf: trim, outfit: ["#91a1a2", "#7c8989"], trim: cloth, skin },
    "greet",
    false,
  );
  return [
    ...place(leaf, 74, 236),
    ...place(leaf, 258, 236, 1, true),
    ...[man, woman].flatMap((person, at) =>
      // The light cloth is half transparent. White under it hides the leaves behind.
      place(
        person.flatMap((shape) => (shape.fill === cloth[0] ? [{ ...shape, fill: palette.white }, shape] : [shape])),
        at ? 162 : 12,
        at ? 16 : 8,
        1.58,
      ),
    ),
    sparkle(166, 34, 13, palette.leaf),
    sparkle(22, 70, 9, palette.leaf),
    sparkle(312, 58, 10, palette.leaf),
  ];
}

/** A guardian pays the form's fee. */
const payment: Shape[] = [
  { d: disc(100, 100, 96), fill: palette.sky },
  { d: box(22, 178, 156, 6, 3), fill: palette.leaf },
  ...paper(30, 40, 74, 104, 5, palette.slate),
  ...place(banknote(0, 0, 66, 32), 22, 128),
  ...coin(92, 158, 17),
  ...done(98, 50, 14),
  ...place(figure({ head: "headscarf", scarf: tones.gold, outfit: tones.green }, "wave"), 100, 18, 0.77),
];

/** A pupil waits for an answer. */
const waiting: Shape[] = [
  { d: disc(100, 100, 96), fill: palette.sky },
  { d: box(22, 178, 156, 6, 3), fill: palette.leaf },
  { d: disc(66, 96, 40), fill: palette.greenDark },
  { d: disc(64, 95, 38), fill: palette.green },
  { d: disc(65, 96, 31), fill: palette.white },
  { d: limb(65, 96, 65, 74, 5), fill: palette.slateDark },
  { d: limb(65, 96, 80, 103, 5), fill: palette.slateDark },
  { d: disc(65, 96, 4.5), fill: palette.red },
  ...place(figure({ head: "black cap", outfit: tones.white, trim: tones.gold }), 104, 18, 0.77),
];

const still = (shapes: Shape[]) => drawing("0 0 200 200", () => shapes, { width: 200, height: 200 });

export const PSBIllustrations = {
  psb_pesantren: drawing("0 0 331.82 236.58", pesantren),
  psb_school: drawing("0 0 461.23 163.29", school),
  Waiting: still(waiting),
  Payment: still(payment),
};

/** A motif on a disc, which takes the background colour of the caller's style. */
const step = (shapes: Shape[]) =>
  drawing("0 0 73.29 73.29", ({ ground }) => [
    { d: disc(36.65, 36.65, 36.65), fill: ground || palette.sky },
    ...shapes,
  ]);

const waitingIcon: Shape[] = [
  { d: `${box(19, 14, 34, 46, 3)}M19 50L53 50L53 57Q53 60 50 60L22 60Q19 60 19 57Z`, fill: palette.lavenderDark },
  { d: "M25 14L50 14Q53 14 53 17L53 50C44 58 34 52 25 58Z", fill: palette.lavender },
  { d: box(29, 22, 9, 3, 1.5) + [31, 37, 43].map((y) => box(29, y, 19, 3, 1.5)).join(""), fill: palette.goldDark },
  {
    d:
      box(29, 49, 19, 3, 1.5) +
      ring(53, 20, 9.4, 6.4, 30, 165) +
      ring(53, 20, 9.4, 6.4, 210, 345) +
      poly([52, 24.4], [52.6, 33], [59, 28]) +
      poly([54, 15.6], [53.4, 7], [47, 12]),
    fill: palette.greenDark,
  },
];

const dollar = [
  limb(40.4, 41.3, 35, 41.3, 2.2),
  limb(33.6, 42.7, 33.6, 44.4, 2.2),
  limb(35, 45.8, 38.4, 45.8, 2.2),
  limb(39.8, 47.2, 39.8, 48.9, 2.2),
  limb(38.4, 50.3, 33, 50.3, 2.2),
  limb(36.7, 38.8, 36.7, 52.8, 1.8),
];

const paymentIcon: Shape[] = [
  { d: "M23 26L50.3 26L50.3 38L23 38Z", fill: palette.greenDark },
  { d: poly([36.65, 10], [62, 20.5], [36.65, 31], [11.3, 20.5]), fill: palette.green },
  { d: limb(37, 20.5, 58, 22.5, 1.8) + limb(58, 22.5, 58, 33, 1.8) + box(56, 32, 4, 7, 1), fill: "#fccc4d" },
  { d: box(13, 35, 47.3, 22, 2.5), fill: palette.gold },
  { d: "M13 50C28 56 46 48 60.3 52L60.3 54.5Q60.3 57 57.8 57L15.5 57Q13 57 13 54.5Z", fill: palette.goldDark },
  { d: poly([13, 35], [19, 35], [13, 41]) + poly([60.3, 35], [60.3, 41], [54.3, 35]), fill: palette.green },
  { d: poly([13, 57], [13, 51], [19, 57]) + poly([60.3, 57], [54.3, 57], [60.3, 51]), fill: palette.greenDark },
  { d: box(21, 44.8, 7, 2.2, 1.1) + box(45.3, 44.8, 7, 2.2, 1.1), fill: palette.white },
  ...dollar.map((d) => ({ d, fill: palette.white })),
];

const inputDataIcon: Shape[] = [
  { d: "M14 22Q14 19 17 19L28 19L33 24L56 24Q59 24 59 27L59 52L14 52Z", fill: palette.greenDark },
  { d: box(21, 13, 32, 34, 2), fill: palette.paperDark },
  { d: box(18, 17, 32, 34, 2), fill: palette.paper },
  { d: box(23, 22.5, 14, 2.8, 1.4) + box(23, 28, 22, 2.8, 1.4), fill: palette.green },
  { d: "M12 36Q12 33 15 33L58.3 33Q61.3 33 61.3 36L58.6 56Q58 59 55 59L18.3 59Q15.3 59 14.7 56Z", fill: palette.green },
  {
    d: "M12 40Q12 37 15 37L58.3 37Q61.3 37 61.3 40L58.6 56Q58 59 55 59L18.3 59Q15.3 59 14.7 56Z",
    fill: palette.greenLight,
  },
  { d: box(23, 45, 27.3, 6, 3), fill: palette.gold },
];

export const PSBIcon = {
  WaitingIcon: step(waitingIcon),
  PaymentIcon: step(paymentIcon),
  InputDataIcon: step(inputDataIcon),
};
