import type { Shape } from "../shapes";
import { keyed, percent, property, round, type Value } from "./motion";
import { type Outline, outlines, type Point } from "./path";

/** Where a layer or a group stands. It turns and grows around its anchor, and `shift` moves it away from its place. */
export interface Pose {
  anchor?: Point;
  /** Where the anchor lies, if the layer doesn't stay where it was drawn. */
  place?: Point;
  shift?: Value;
  /** 1 is the natural size; a point scales each direction by itself. */
  scale?: Value;
  /** In degrees, clockwise. */
  rotation?: Value;
  /** From 0 to 1. */
  opacity?: Value;
}
export const pose = ({
  anchor = [0, 0],
  place = anchor,
  shift = [0, 0],
  scale = 1,
  rotation = 0,
  opacity = 1,
}: Pose) => ({
  a: property(anchor),
  p: property(shift, ([x = 0, y = 0]) => [place[0] + x, place[1] + y]),
  s: property(scale, ([x = 1, y = x]) => [x * 100, y * 100]),
  r: property(rotation),
  o: percent(opacity),
});

/** A shape that may change its outline, fade by itself, or be drawn from its start. */
export interface Part extends Omit<Shape, "d" | "opacity"> {
  d: string | [frame: number, d: string][];
  opacity?: Value;
  /** How much of the stroke shows, from 0 to 1. */
  drawn?: Value;
}

/** The same drawing in several poses. Its outlines change smoothly from one pose to the next. */
export const flow = (...frames: [frame: number, shapes: Shape[]][]): Part[] =>
  (frames[0]?.[1] ?? []).map((shape, index) => {
    const states = frames.map(([frame, shapes]): [number, string] => [frame, shapes[index]?.d ?? shape.d]);
    return states.every(([, d]) => d === shape.d) ? shape : { ...shape, d: states };
  });

function paint(colour: string) {
  const digits = colour.length < 6 ? colour.slice(1).replace(/./g, "$&$&") : colour.slice(1);
  const [r = 0, g = 0, b = 0, a = 1] = (digits.match(/../g) ?? []).map((pair) =>
    round(Number.parseInt(pair, 16) / 255),
  );
  return { c: { a: 0, k: [r, g, b, 1] }, o: { a: 0, k: a * 100 } };
}

function paths(d: Part["d"], [x, y, sx, sy]: NonNullable<Shape["at"]>) {
  const handle = ([px, py]: Point) => [round(px * sx), round(py * sy)];
  const corner = ([px, py]: Point) => [round(x + px * sx), round(y + py * sy)];
  const placed = ({ c, i, o, v }: Outline) => ({ c, i: i.map(handle), o: o.map(handle), v: v.map(corner) });
  if (typeof d === "string") return outlines(d).map((outline) => ({ ty: "sh", ks: { a: 0, k: placed(outline) } }));
  const frames = d.map(([frame, state]) => [frame, outlines(state).map(placed)] as const);
  return (frames[0]?.[1] ?? []).map((_, index) => ({
    ty: "sh",
    ks: { a: 1, k: keyed(frames.map(([frame, state]) => [frame, state.slice(index, index + 1)])) },
  }));
}

/** A part as one of Lottie's groups. */
export const group = ({ d, fill, stroke, strokeWidth = 1, evenOdd, at = [0, 0, 1, 1], opacity = 1, drawn }: Part) => ({
  ty: "gr",
  it: [
    ...paths(d, at),
    ...(drawn === undefined ? [] : [{ ty: "tm", s: property(0), e: percent(drawn), o: property(0), m: 1 }]),
    ...(stroke ? [{ ty: "st", ...paint(stroke), w: property(strokeWidth * Math.abs(at[3])), lc: 2, lj: 2 }] : []),
    ...(fill ? [{ ty: "fl", ...paint(fill), r: evenOdd ? 2 : 1 }] : []),
    { ty: "tr", ...pose({ opacity }) },
  ],
});
