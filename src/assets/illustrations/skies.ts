/*
 * Paints one landscape with a mosque under six different skies. `sky` wraps a plan of colours and
 * light in a drawing, and `scene` turns that plan into shapes from back to front. Optional parts
 * of a plan switch things on: without `stars`, `clouds` or `crescent` these shapes are left out.
 */
import { drawing } from "../drawing";
import { palette, type Tone } from "../palette";
import { disc, place, type Shape } from "../shapes";
import { cloud, mosque, sparkle, tree } from "./things";

/**
 * The colours of a sky. The top has to be light, since the phone's dark clock is there, and the rest dark, under white
 * texts.
 */
interface Sky {
  top: string;
  /** The rings of light around the sun or the moon, the widest first. */
  glow: [string, string, string];
  /**
   * `far` lies behind the mosque and the trees; `near` and `front` are painted over their feet.
   */
  hills: [far: string, near: string, front: string];
  /**
   * Left out, it reaches `tree` as undefined, which then uses its default leaf tone.
   */
  trees?: Tone;
  /**
   * The middle and radius of the sun or moon; the rings of `glow` share this middle.
   */
  light: { x: number; y: number; r: number; fill: string };
  /** Hides a part of the moon. */
  crescent?: boolean;
  /**
   * The fill of the stars; their places are the same in each sky that has them.
   */
  stars?: string;
  clouds?: string;
}

/**
 * x, y and radius. `as const` keeps each row a triple, so `scene` can take it apart into three
 * numbers.
 */
const stars = [
  [70, 46, 5],
  [128, 74, 3.5],
  [182, 38, 4.5],
  [402, 88, 4],
  [440, 44, 5],
] as const;

/**
 * The rings shrink from 190 by 150 to 130 by 104 and 70 by 58, so the widest must come first or it
 * would cover the others. The crescent is a second disc in the colour of the innermost ring, moved
 * right and up over the moon; it blends in as long as it stays inside that ring. Trees stand at y
 * 138 and the mosque at 56 + 80 * 0.95 = 132, both below the edge of the near hill at about 130,
 * which hides their feet.
 */
const scene = ({ top, glow, hills, trees, light, crescent, stars: twinkle, clouds }: Sky): Shape[] => [
  { d: "M0 0L480 0L480 220L0 220Z", fill: top },
  ...glow.map((fill, ring) => ({ d: disc(light.x, light.y, 190 - ring * 60, 150 - ring * 46), fill })),
  { d: disc(light.x, light.y, light.r), fill: light.fill },
  ...(crescent ? [{ d: disc(light.x + light.r * 0.45, light.y - light.r * 0.2, light.r * 0.85), fill: glow[2] }] : []),
  ...(twinkle ? stars.map(([x, y, r]) => sparkle(x, y, r, twinkle)) : []),
  ...(clouds ? [...cloud(96, 62, 74, clouds), ...cloud(404, 84, 56, clouds)] : []),
  { d: "M0 128C80 98 160 116 250 124C330 106 410 112 480 126L480 220L0 220Z", fill: hills[0] },
  ...place(mosque(), 196, 56, 0.95),
  ...[66, 96, 130, 350, 384, 424].flatMap((x, at) => tree(x, 138, 30 + (at % 3) * 7, trees)),
  { d: "M0 134C110 122 270 136 480 128L480 220L0 220Z", fill: hills[1] },
  { d: "M0 176C140 160 330 180 480 166L480 220L0 220Z", fill: hills[2] },
];

const sky = (plan: Sky) => drawing("0 0 480 220", () => scene(plan), { width: 480, height: 220 });

/**
 * Shared by `dhuha` and `dzuhr`. The type annotation keeps it a tuple of three; a plain array of
 * strings would not fit `hills`.
 */
const day: Sky["hills"] = ["#7fb98f", palette.greenDark, "#005a2f"];

/** The same landscape at the time of each prayer, and in the forenoon. */
export const skies = {
  fajr: sky({
    top: "#93a6d8",
    glow: ["#a9b4e0", "#cdbfe0", "#f3c9c4"],
    hills: ["#6f8aa0", "#26505a", "#1d4350"],
    trees: ["#7fa89a", "#64907f"],
    light: { x: 110, y: 52, r: 15, fill: "#fff6dc" },
    crescent: true,
    stars: palette.white,
  }),
  dhuha: sky({
    top: "#bfe4f6",
    glow: ["#cdeaf5", "#e3f1e6", "#fbeec0"],
    hills: day,
    light: { x: 120, y: 84, r: 22, fill: palette.gold },
    clouds: palette.white,
  }),
  dzuhr: sky({
    top: "#8fcdf0",
    glow: ["#a3d7f3", "#bce3f6", "#def2fa"],
    hills: day,
    light: { x: 330, y: 34, r: 22, fill: "#ffe35c" },
    clouds: palette.white,
  }),
  asr: sky({
    top: "#a9d3e4",
    glow: ["#c4dbd8", "#e4dfb8", "#f9dc8c"],
    hills: ["#8fb07a", "#3d6b36", "#31592c"],
    light: { x: 372, y: 76, r: 22, fill: "#fdb913" },
    clouds: "#fff6e0",
  }),
  maghrib: sky({
    top: "#d9a0a8",
    glow: ["#e6a68f", "#f2b077", "#f9c46b"],
    hills: ["#9a6a62", "#5a3b4a", "#4a2f40"],
    trees: ["#a5944f", "#87783c"],
    light: { x: 366, y: 110, r: 26, fill: "#f4623a" },
    clouds: "#f7cdb8",
  }),
  isha: sky({
    top: "#7486c2",
    glow: ["#7f90ca", "#8f9fd4", "#a5b3e0"],
    hills: ["#4d5f93", "#27345f", "#1e294f"],
    trees: ["#54808c", "#426975"],
    light: { x: 360, y: 50, r: 19, fill: "#fff3c4" },
    crescent: true,
    stars: palette.white,
  }),
};
