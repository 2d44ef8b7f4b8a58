/*
 * Moves a magnifying glass across a blue shield and shows a red one inside its lens. Compositions
 * refer to each other by id: the root shows "comp_30", which stacks the background, the blue
 * shield, the lens with the red shield, the shadow and the glass. Both shields are placed with the
 * same shift, so the red one lines up exactly with the blue one. The lens and the shadow have the
 * glass as their parent and fade on the same frames, so the three stay together.
 */
import { palette, type Tone, tones } from "../palette";
import { box, disc, type Shape } from "../shapes";
import { animation, composition, scene, shapes, within } from "./lottie";
import { keys, type Value } from "./motion";
import type { Point } from "./path";
import { shield, stroke, tick } from "./scenery";

const LIFE = { until: 360 };
/**
 * Twice the 216 by 106 of the animation, which is why the outermost scene is scaled by 0.5.
 */
const WIDE: Point = [432, 212];
const SQUARE: Point = [220, 220];
/**
 * The centre of a `SQUARE` scene, where the shield is drawn.
 */
const middle: Point = [110, 110];

/** A shield of five parts inside an outline. */
const plates = ([light, dark]: Tone, outline: string) => {
  // `shield` returns two shapes, and the first is the whole shield, not a half; the second covers
  // its right side with the darker tone. That is why `left` can serve again below as the outline,
  // with its fill removed.
  const [left, right] = shield(...middle, 120, [light, dark]) as [Shape, Shape];
  // The smaller field swaps the two tones, so each side contrasts with the plate beneath it.
  const [fieldLeft, fieldRight] = shield(...middle, 92, [dark, light]) as [Shape, Shape];
  return [
    shapes("left half", [left], LIFE),
    shapes("right half", [right], LIFE),
    shapes("left field", [fieldLeft], LIFE),
    shapes("right field", [fieldRight], LIFE),
    shapes("gleam", [{ d: "M74 76L92 72L82 118C76 108 74 98 74 88Z", fill: "#ffffff40" }], LIFE),
    shapes("outline", [{ ...left, fill: undefined, stroke: outline, strokeWidth: 4 }], LIFE),
  ];
};

/**
 * Both the middle of the lens and the anchor of the glass, so leaning turns the glass about its
 * lens and the view stays centred.
 */
const lens: Point = [80, 80];
/**
 * Has no colour yet: the glass and its shadow each add their own, and so keep the same outline.
 */
const rim = { d: disc(...lens, 44), strokeWidth: 9 };
const handle = "M114 114L148 148";

/** Where the magnifying glass stops on its way, and how far it leans there. */
const rests: [from: number, to: number, place: Point, lean: number][] = [
  [25, 39, [96, 2], -10],
  [57, 70, [174, 18], 8],
  [91, 108, [130, 52], 0],
];
const start: [number, Point] = [8, [40, 44]];
/**
 * Each stop gives two keys with the same place, which holds the glass still between them. The
 * values are shifts from the anchor: the first stop, 96,2, puts the lens centre at 176,82.
 */
const way = keys(
  start,
  ...rests.flatMap(([from, to, at]): [number, Point][] => [
    [from, at],
    [to, at],
  ]),
  [127, [206, 76]],
);
/**
 * Uses the same frames as `way`, so the glass stops leaning exactly when it stops moving.
 */
const lean = keys(
  [8, -24],
  ...rests.flatMap(([from, to, , angle]): [number, number][] => [
    [from, angle],
    [to, angle],
  ]),
  [127, 20],
);
/**
 * Fades in from frame 8 and is gone at 127, the first and last frames of `way`. The rest of the
 * 152 frames show the blue shield alone, which hides the jump back to the start.
 */
const seen = (opacity: number): Value => keys([8, 0], [13, opacity], [118, opacity], [127, 0]);

/** A magnifying glass passes over a blue shield, and finds a red one behind it. */
export default animation(
  {
    nm: "Lotti",
    v: "4.10.2",
    fr: 24,
    op: 152,
    w: 216,
    h: 106,
    assets: [
      composition(
        "comp_30",
        360,
        scene("background", "comp_37", WIDE),
        scene("blue shield", "comp_35", WIDE),
        within(
          shapes("lens", [{ d: disc(...lens, 42), fill: palette.white }], { parent: "glass", opacity: seen(1) }),
          scene("red shield", "comp_33", WIDE),
        ),
        scene("shadow", "comp_32", WIDE, { parent: "glass", shift: [6, 8], opacity: seen(0.1) }),
        scene("glass", "comp_31", SQUARE, {
          anchor: lens,
          shift: way,
          rotation: lean,
          opacity: seen(1),
        }),
      ),
      composition(
        "comp_31",
        360,
        shapes("handle", [stroke(handle, palette.slate, 15)]),
        shapes("pane", [{ d: disc(...lens, 42), fill: "#ddf7ff40" }]),
        shapes("rim", [{ ...rim, stroke: palette.slateDark }]),
        shapes("reflection", [stroke("M52 74C54 62 62 54 74 52", palette.white, 5)]),
        shapes("small reflection", [{ d: disc(53, 84, 2.6), fill: palette.white }]),
      ),
      composition(
        "comp_32",
        360,
        shapes("handle", [stroke(handle, palette.hairDark, 15)]),
        shapes("rim", [{ ...rim, stroke: palette.hairDark }]),
      ),
      composition(
        "comp_33",
        360,
        scene("shield", "comp_34", SQUARE, { shift: [106, -4] }),
        shapes("falling stroke", [stroke("M198 88L234 124", palette.white, 11)]),
        shapes("rising stroke", [stroke("M234 88L198 124", palette.white, 11)]),
      ),
      composition("comp_34", 360, ...plates(tones.red, "#b92f40")),
      composition(
        "comp_35",
        360,
        scene("shield", "comp_36", SQUARE, { shift: [106, -4] }),
        shapes("tick", [tick(216, 106, 50, palette.white)]),
      ),
      composition("comp_36", 360, ...plates(tones.blue, "#246a97")),
      composition(
        "comp_37",
        360,
        shapes("ground", [
          { d: box(66, 20, 300, 172, 86), fill: palette.sky },
          ...(
            [
              [46, 60],
              [388, 140],
              [374, 44],
              [58, 158],
            ] as Point[]
          ).map(([x, y], index) => ({
            d: disc(x, y, 5 + index),
            fill: index % 2 ? palette.gold : palette.leaf,
          })),
        ]),
      ),
    ],
  },
  scene("scene", "comp_30", WIDE, { scale: 0.5 }),
);
