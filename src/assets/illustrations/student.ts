/*
 * Composes two larger scenes from the shared things and figures, each starting with a pale disc
 * and a strip of ground so that the rest is painted over them. Signs are stacked on a common
 * middle: the white bar starts at 144, 88 and measures 24 by 8, which centres it on the red ball
 * at 156, 92.
 */
import { drawing } from "../drawing";
import { figure } from "../figures";
import { palette, tones } from "../palette";
import { box, disc, place, type Shape } from "../shapes";
import { ball, plus } from "../solids";
import { bankCard, coin, paper, sparkle, tree } from "./things";

/** A card that takes no money while bills are open. */
export const CannotDepositDompa = drawing("0 0 200 200", () => [
  { d: disc(100, 100, 92), fill: palette.sky },
  { d: box(24, 176, 152, 6, 3), fill: palette.leaf },
  ...paper(34, 30, 78, 108, 5, palette.slate),
  ...place(bankCard(0, 0, 104), 62, 96),
  ...coin(52, 158, 17),
  ...ball(156, 92, 21, tones.red),
  { d: box(144, 88, 24, 8, 2), fill: palette.white },
  sparkle(146, 42, 9),
]);

/**
 * Fixes height and scale, so pupils stand on the same level and differ just in x.
 */
const pupil = (x: number, shapes: Shape[]) => place(shapes, x, 32, 0.9);

/** Two pupils, and a sign for one more. */
export const AddStudentIllustration = drawing("0 0 320 240", () => [
  { d: disc(160, 122, 116), fill: palette.sky },
  { d: box(16, 220, 288, 8, 4), fill: palette.leaf },
  ...tree(42, 222, 84),
  ...tree(286, 222, 66),
  ...pupil(74, figure({ head: "white cap", outfit: tones.green }, "wave")),
  ...pupil(158, figure({ head: "headscarf", scarf: tones.white, outfit: tones.blue })),
  ...ball(262, 66, 25, tones.gold),
  { d: plus(262, 66, 13, 6), fill: palette.white },
  sparkle(66, 58, 9),
]);
