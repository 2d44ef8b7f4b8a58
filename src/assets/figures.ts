/*
 * Turns the description of a person into a flat list of shapes, ordered from back to front. `bust`
 * and `figure` each draw a body, add the clothes and then the head; `figure` also adds legs and
 * arms. All parts share one coordinate system with the body's axis at x 50, so they fit together
 * without being moved. A tone is a pair of light and dark: the light shape comes first and the
 * dark one shades its right side.
 */
import { palette, type Tone, tones } from "./palette";
import { box, disc, poly, type Shape } from "./shapes";

/**
 * What a person looks like. All pictures draw their people by this. Set `detail` to false if the head is smaller than
 * about 20 points.
 */
export interface Person {
  /**
   * "headscarf" and "nurse cap" lead to a woman's figure with a longer hem and a scarf. Without a
   * value the head gets the black cap.
   */
  head?: "white cap" | "black cap" | "hair" | "headscarf" | "security cap" | "nurse cap";
  /**
   * A tunic by default. With a woman's head only "coat" and "apron" add anything to the drawing.
   */
  wear?: "tunic" | "shirt" | "jacket" | "coat" | "apron";
  outfit?: Tone;
  /**
   * Used for both kinds of women's heads, since the nurse cap sits on a scarf.
   */
  scarf?: Tone;
  skin?: Tone;
  /** The collar, the button band and the cuffs, where they differ from the outfit. */
  trim?: Tone;
  /**
   * Drawn even when `detail` is false, as are the glasses.
   */
  beard?: boolean;
  glasses?: boolean;
  /** Eyes, a smile, collars and buttons. */
  detail?: boolean;
}

/** Where an arm bends and where its hand is, in the box of `figure`. */
export type Arm = readonly [elbowX: number, elbowY: number, handX: number, handY: number];

/**
 * The first arm hangs from the shoulder at x 29, the second from the one at x 71. `as const` keeps
 * the names exact, so that `Pose` accepts no others.
 */
const poses = {
  rest: [
    [19, 100, 21, 128],
    [81, 100, 79, 128],
  ],
  greet: [
    [20, 104, 45, 98],
    [80, 104, 55, 98],
  ],
  wave: [
    [19, 100, 21, 128],
    [88, 92, 93, 62],
  ],
  hold: [
    [17, 104, 36, 114],
    [83, 104, 64, 114],
  ],
} as const satisfies Record<string, readonly [Arm, Arm]>;

/**
 * A pair of arms allows positions between the named ones. It does not bring the raised palms,
 * which `figure` adds only for the name "greet".
 */
export type Pose = keyof typeof poses | readonly [Arm, Arm];

/** A thick line with round ends. */
export const limb = (x1: number, y1: number, x2: number, y2: number, width: number): string => {
  // Equal ends would give 0 / 0. Dividing by 1 instead shrinks the path to that point and keeps
  // NaN out of it.
  const length = Math.hypot(x2 - x1, y2 - y1) || 1;
  // Half the width, pointing from the first end to the second. For (0, 0) to (10, 0) with width 4
  // it is [2, 0].
  const [ux, uy] = [((x2 - x1) / length) * (width / 2), ((y2 - y1) / length) * (width / 2)];
  // The usual distance of the control points when a cubic curve stands for a quarter of a circle.
  const k = 0.5523;
  // Both offsets count in half widths. In the example above, (10, 0) with 1 along and 0 across
  // gives "12 0", the tip of the round end.
  const at = (x: number, y: number, along: number, across: number) =>
    `${round(x + ux * along - uy * across)} ${round(y + uy * along + ux * across)}`;
  // Runs along one side, round the second end in two quarters, back along the other side and round
  // the first end. The commands are the same for any limb, so two limbs match point by point.
  return (
    `M${at(x1, y1, 0, -1)}L${at(x2, y2, 0, -1)}` +
    `C${at(x2, y2, k, -1)} ${at(x2, y2, 1, -k)} ${at(x2, y2, 1, 0)}` +
    `C${at(x2, y2, 1, k)} ${at(x2, y2, k, 1)} ${at(x2, y2, 0, 1)}` +
    `L${at(x1, y1, 0, 1)}C${at(x1, y1, -k, 1)} ${at(x1, y1, -1, k)} ${at(x1, y1, -1, 0)}` +
    `C${at(x1, y1, -1, -k)} ${at(x1, y1, -k, -1)} ${at(x1, y1, 0, -1)}Z`
  );
};

/**
 * `limb` needs this constant, so no constant above this line may call `limb` while the module
 * loads.
 */
const round = (value: number) => Math.round(value * 100) / 100;

const isWoman = ({ head }: Person) => head === "headscarf" || head === "nurse cap";

/** Head and shoulders in a box of 100 by 100; the shoulders stand on its lower edge. */
export function bust(person: Person = {}): Shape[] {
  const [light, dark] = person.outfit ?? tones.green;
  return [
    { d: "M10 100C10 80 24 69 42 65L58 65C76 69 90 80 90 100Z", fill: light },
    { d: "M58 65C76 69 90 80 90 100L73 100C74 86 70 73 58 65Z", fill: dark },
    ...clothes(person, 100),
    ...head(person),
  ];
}

/**
 * A standing person in a box of 100 by 210. Without legs the body ends in a straight line at 145, for a person behind a
 * desk or at the lower edge of a picture.
 */
export function figure(person: Person = {}, pose: Pose = "rest", legs = true): Shape[] {
  // Has to agree with the default in `clothes` and `arm`, or body and sleeves would differ in
  // colour.
  const [light, dark] = person.outfit ?? tones.green;
  const [left, right] = typeof pose === "string" ? poses[pose] : pose;
  // The order of the tests matters: without legs the hem is at 145 for everyone. Otherwise a
  // woman's dress reaches 196, a tunic 166 and the other clothes 142.
  const hem = !legs ? 145 : isWoman(person) ? 196 : (person.wear ?? "tunic") === "tunic" ? 166 : 142;
  // The body widens by 1 on each side for every 12 below y 100. A hem at 196 gives 8, so it runs
  // from x 18 to 82.
  const flare = (hem - 100) / 12;
  // The feet come first because the body hides the tops of the legs, and the arms lie over the
  // clothes. The palms come last: they reach up to about y 83, where a scarf would cover them.
  return [
    ...(legs ? feet(hem) : []),
    { d: `M42 65C30 67 24 72 23 82L${26 - flare} ${hem}L${74 + flare} ${hem}L77 82C76 72 70 67 58 65Z`, fill: light },
    { d: `M58 65C70 67 76 72 77 82L${74 + flare} ${hem}L62 ${hem}C67 120 67 90 58 65Z`, fill: dark },
    ...clothes(person, hem),
    ...arm(29, left, person),
    ...arm(71, right, person),
    ...head(person),
    ...(pose === "greet" ? palms(person.skin) : []),
  ];
}

const palms = ([light, dark]: Tone = tones.skin): Shape[] => [
  { d: limb(48, 99, 49, 86, 6), fill: light },
  { d: limb(52, 99, 51, 86, 6), fill: dark },
];

/** The shade of an arm shows below its lighter side, so that it stands out from the body behind it. */
function arm(shoulder: number, [elbowX, elbowY, handX, handY]: Arm, person: Person): Shape[] {
  const { outfit: [light, dark] = tones.green, skin = tones.skin, trim } = person;
  // Elbow and hand must be different points, because the direction is divided by their distance.
  const length = Math.hypot(handX - elbowX, handY - elbowY);
  const [ux, uy] = [(handX - elbowX) / length, (handY - elbowY) / length];
  // The sleeve stops 10 before the hand's centre. Its round end reaches 7 further and the hand
  // begins at 4.2, so no gap opens between them.
  const [wristX, wristY] = [handX - ux * 10, handY - uy * 10];
  // Two limbs that overlap at the elbow, where their round ends make the joint. The offset moves
  // the whole sleeve, which lets a narrower light copy leave a dark rim at the lower right.
  const sleeve = (x: number, y: number, width: number, fill: string): Shape[] => [
    { d: limb(shoulder + x, 75 + y, elbowX + x, elbowY + y, width), fill },
    { d: limb(elbowX + x, elbowY + y, wristX + x, wristY + y, width), fill },
  ];
  // Measures from the wrist, along the forearm and across it. The cuff reaches 7.4 to each side
  // and so covers the sleeve's 14.
  const corner = (along: number, across: number): [number, number] => [
    round(wristX + ux * along - uy * across),
    round(wristY + uy * along + ux * across),
  ];
  // The hand lies under the sleeve, which hides its near edge. The arm at the left shoulder gets
  // light skin, the other one dark.
  return [
    { d: disc(handX, handY, 5.8), fill: skin[shoulder < 50 ? 0 : 1] },
    ...sleeve(0, 0, 14, dark),
    ...sleeve(-1, -1.2, 11.6, light),
    ...(trim ? [{ d: poly(corner(2, -7.4), corner(7, -7.4), corner(7, 7.4), corner(2, 7.4)), fill: trim[0] }] : []),
  ];
}

/**
 * The legs start 4 above the hem, hidden by the body, and end at y 202 inside the shoes: for a hem
 * at 166, 162 plus a height of 40. The hem must stay above 206 for a height to remain.
 */
const feet = (hem: number): Shape[] => [
  { d: "M25 208C25 202 31 199 37 199L47 199L47 208Z", fill: palette.hairDark },
  { d: "M75 208C75 202 69 199 63 199L53 199L53 208Z", fill: palette.hairDark },
  { d: box(31, hem - 4, 15.5, 206 - hem, 2), fill: palette.hair },
  { d: box(53.5, hem - 4, 15.5, 206 - hem, 2), fill: palette.hairDark },
];

/** What tells one outfit from another: collars, buttons and lapels, from the neck down to the hem. */
function clothes({ wear = "tunic", outfit = tones.green, detail = true, ...person }: Person, hem: number): Shape[] {
  const [light] = outfit;
  // Without a trim, collar and button band both take the dark tone of the outfit.
  const [band, dark] = person.trim ?? [outfit[1], outfit[1]];
  // Tested first, so that an apron shows on anyone, and also without `detail`.
  if (wear === "apron")
    return [
      { d: poly([34, 84], [66, 84], [68, hem], [32, hem]), fill: palette.white },
      { d: poly([57, 84], [66, 84], [68, hem], [58, hem]), fill: palette.lavenderDark },
      { d: poly([36, 66], [40, 65], [40, 88], [36, 88]), fill: palette.white },
      { d: poly([60, 65], [64, 66], [64, 88], [60, 88]), fill: palette.lavenderDark },
    ];
  // The scarf hangs down to y 94 and would cover a collar, a tie or the buttons.
  if (isWoman(person) && wear !== "coat") return [];
  if (wear === "jacket" || wear === "coat") {
    const [shirt, shirtDark] = wear === "coat" ? tones.blue : tones.white;
    // The lapels swap the tones: dark on the light half and light on the dark half, so that both
    // stand out from the body.
    return [
      { d: poly([41, 64], [59, 64], [50, 92]), fill: shirt },
      { d: poly([50, 64], [59, 64], [50, 92]), fill: shirtDark },
      { d: poly([41, 64], [50, 92], [44, 90], [34, 67]), fill: dark },
      { d: poly([59, 64], [50, 92], [56, 90], [66, 67]), fill: light },
      ...(wear === "jacket" ? [{ d: poly([48, 70], [52, 70], [53, 85], [50, 90], [47, 85]), fill: palette.red }] : []),
    ];
  }
  // Only shirts and tunics lose their details here; jackets and coats have already returned.
  if (!detail) return [];
  if (wear === "shirt")
    return [
      { d: poly([40, 63], [50, 74], [43, 80], [35, 67]), fill: palette.white },
      { d: poly([60, 63], [50, 74], [57, 80], [65, 67]), fill: palette.lavenderDark },
    ];
  // The band ends at y 94, or at the hem if that is higher: for a bust, min(100 - 66, 28) is 28.
  // The buttons at 73, 81 and 89 fit on it.
  return [
    { d: box(40, 60, 20, 8, 3), fill: band },
    { d: box(47.5, 66, 5, Math.min(hem - 66, 28), 2), fill: dark },
    ...[73, 81, 89].map((y) => ({ d: disc(50, y, 1.2), fill: light })),
  ];
}

/**
 * Draws in the same box as `bust` and `figure`, so its shapes can follow theirs directly.
 */
export function head(person: Person): Shape[] {
  const { detail = true, beard, glasses, skin: [skin, skinDark] = tones.skin } = person;
  const face: Shape[] = [
    { d: disc(50, 38, 18, 20), fill: skin },
    { d: "M50 58C60 58 68 49 68 38C68 27 60 18 50 18C60 23 63 31 63 38C63 47 59 55 50 58Z", fill: skinDark },
  ];
  // The beard comes before the mouth, which then takes the skin colour to be visible on it. The
  // glasses lie over the eyes.
  const features: Shape[] = [
    ...(beard
      ? [
          {
            d: "M32 40C33 44 37 47 42 46C46 43 54 43 58 46C63 47 67 44 68 40C69 54 60 62 50 62C40 62 31 54 32 40Z",
            fill: palette.hair,
          },
        ]
      : []),
    ...(detail
      ? [
          { d: disc(43, 38.5, 1.9), fill: palette.hairDark },
          { d: disc(57, 38.5, 1.9), fill: palette.hairDark },
          { d: "M44 47Q50 54 56 47Q50 50.5 44 47Z", fill: beard ? skin : palette.redDark },
        ]
      : []),
    ...(glasses ? spectacles : []),
  ];
  // Must come before the lookup in `hats`, which has no entry for these two heads. `face` is left
  // out, since the scarf brings a smaller one that fits its opening.
  if (isWoman(person)) return [...headscarf(person), ...features, ...(person.head === "nurse cap" ? nurseCap : [])];
  // Neck and ears go under the face, and the hat goes last to cover the forehead.
  return [
    { d: box(42, 50, 16, 18, 6), fill: skinDark },
    { d: disc(32, 40, 4), fill: skin },
    { d: disc(68, 40, 4), fill: skinDark },
    ...face,
    ...features,
    ...hats[(person.head as keyof typeof hats) ?? "black cap"],
  ];
}

const spectacles: Shape[] = [43, 57].map((x) => ({ d: disc(x, 38.5, 5), stroke: palette.hairDark, strokeWidth: 1.4 }));
// Joins the lenses, whose inner edges are at 48 and 52. Added once on loading; every head with
// glasses shares this list.
spectacles.push({ d: box(47.5, 37.4, 5, 1.4), fill: palette.hairDark });

/**
 * The face lies on top of the cloth, so the opening needs no hole. Its oval is centred at y 39.5,
 * close to the eyes at 38.5.
 */
function headscarf({ scarf = tones.lavender, skin = tones.skin }: Person): Shape[] {
  const [light, dark] = scarf;
  return [
    {
      d: "M50 11C66 11 76 23 76 40C76 54 78 62 84 72C78 88 64 94 50 94C36 94 22 88 16 72C22 62 24 54 24 40C24 23 34 11 50 11Z",
      fill: light,
    },
    {
      d: "M50 11C66 11 76 23 76 40C76 54 78 62 84 72C78 88 64 94 50 94C62 84 68 70 67 52C66 34 62 20 50 11Z",
      fill: dark,
    },
    { d: "M35 52C40 62 60 62 65 52C66 62 60 70 50 70C40 70 34 62 35 52Z", fill: dark },
    { d: disc(50, 39.5, 15.6, 17.6), fill: skin[0] },
    {
      d: "M50 57.1C58.6 57.1 65.6 49 65.6 39.5C65.6 30 58.6 21.9 50 21.9C59 27 61 33 61 39.5C61 47 58 54 50 57.1Z",
      fill: skin[1],
    },
  ];
}

const nurseCap: Shape[] = [
  { d: "M33 22C34 13 41 7 50 7C59 7 66 13 67 22C56 17 44 17 33 22Z", fill: palette.white },
  { d: "M50 7C59 7 66 13 67 22C63 20 59 19 56 18.6C56 14 54 10 50 7Z", fill: palette.lavenderDark },
  { d: box(48.5, 9.5, 3, 8), fill: palette.green },
  { d: box(46, 12, 8, 3), fill: palette.green },
];

/**
 * Used by `cap` and the security cap while the module loads, so it has to stand before `hats`.
 */
const sideburns: Shape[] = [
  { d: "M32 26L36 28C34 32 34 35 34 38L32 38C31 34 31 30 32 26Z", fill: palette.hair },
  { d: "M68 26L64 28C66 32 66 35 66 38L68 38C69 34 69 30 68 26Z", fill: palette.hairDark },
];

const cap = ([light, dark]: Tone): Shape[] => [
  ...sideburns,
  { d: "M31 30L33 13C40 8 60 8 67 13L69 30C58 25 42 25 31 30Z", fill: light },
  { d: "M58 9.8C62 10.5 65 11.5 67 13L69 30C65.5 28.4 62 27.4 58 26.8Z", fill: dark },
];

/**
 * Built once and spread into each head, so the shapes are shared and must not be changed in place.
 */
const hats = {
  "white cap": cap([palette.white, palette.lavenderDark]),
  "black cap": cap(tones.hair),
  hair: [
    {
      d: "M31.5 37C28 22 38 13 51 13C64 13 72 22 68.5 37C67 33 65 30 62 27C54 30 43 29 37 27C34 30 33 33 31.5 37Z",
      fill: palette.hair,
    },
    { d: "M51 13C64 13 72 22 68.5 37C67 33 65 30 62 27C63 22 59 16 51 13Z", fill: palette.hairDark },
  ],
  "security cap": [
    ...sideburns,
    { d: "M27 18C32 8 68 8 73 18C72 22 70 24 68 25L32 25C30 24 28 22 27 18Z", fill: palette.slate },
    { d: "M56 10.6C64 11 71 14 73 18C72 22 70 24 68 25L58 25Z", fill: palette.slateDark },
    { d: "M31 24C42 22 58 22 69 24L70 29C58 34 42 34 30 29Z", fill: palette.hairDark },
    { d: disc(50, 17, 3.6), fill: palette.gold },
  ],
} satisfies Record<string, Shape[]>;
