/*
 * Builds a 90-frame loop of a reader behind a desk who turns one page of an open book. The book
 * itself stays still, and a separate copy of the right page is squeezed and then flipped around
 * the spine at x 200. That copy appears just before it moves and fades once it lies on the left
 * page, so the restart does not show.
 */
import { palette, tones } from "../palette";
import type { Shape } from "../shapes";
import { block } from "../solids";
import { actor } from "./actor";
import { animation, shapes } from "./lottie";
import { keys } from "./motion";
import { halo, shadow, twinkles } from "./scenery";

const page = "M200 266C222 252 250 250 276 256L276 206C250 200 222 202 200 216Z";
/**
 * Sends x to 400 - x: the spine at 200 stays in place and the outer edge at 276 lands on 124.
 */
const mirrored = (shape: Shape): Shape => ({ ...shape, at: [400, 0, -1, 1] });
const cover: Shape = { d: "M200 276C222 264 254 260 286 266L286 212L200 222Z", fill: palette.red };
const book: Shape[] = [
  mirrored(cover),
  { ...cover, fill: palette.redDark },
  mirrored({ d: page, fill: palette.white }),
  { d: page, fill: palette.lavender },
];

export default animation(
  { nm: "student", op: 90 },
  halo(),
  shapes("shadow", [shadow(200, 338, 250)]),
  actor("reader", { head: "white cap", outfit: tones.green }, [[0, "hold"]], {
    at: [125, 52],
    size: 1.5,
    legs: false,
    length: 90,
  }),
  shapes("book", book),
  // The page is seen from its edge half way, and from its back at the end.
  shapes("turned page", [{ d: page, fill: palette.white }], {
    anchor: [200, 266],
    scale: keys([36, 1], [49, [0, 1.16]], [62, [-1, 1]]),
    opacity: keys([34, 0], [36, 1], [62, 1], [66, 0]),
  }),
  shapes("desk", [...block([70, 270, 260, 22], tones.wood, 6, 70), ...block([92, 292, 216, 44], tones.wood, 0, 60)]),
  twinkles(90, palette.gold, [92, 130], [310, 110], [318, 190]),
);
