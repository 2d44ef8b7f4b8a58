export type Point = [x: number, y: number];

/**
 * One outline as Lottie stores it: its corners (`v`), and for each corner the two handles that bend the line into it
 * (`i`) and out of it (`o`). `c` tells whether the outline is closed.
 */
export interface Outline {
  c: boolean;
  v: Point[];
  i: Point[];
  o: Point[];
}

const ARGUMENTS: Record<string, number> = { M: 2, L: 2, H: 1, V: 1, C: 6, S: 4, Q: 4, Z: 0 };
const third = (from: number, to: number) => from + ((to - from) * 2) / 3;

/** Every step of the path with its numbers made absolute: "m1 1 2 2" gives an M and an L. */
function* steps(d: string): Generator<[command: string, numbers: number[]]> {
  let [x, y, x0, y0] = [0, 0, 0, 0];
  // An "e" belongs to a number such as 1e-15.
  for (const [, letter = "", rest = ""] of d.matchAll(/([a-df-z])([^a-df-z]*)/gi)) {
    let command = letter.toUpperCase();
    const relative = letter !== command;
    const count = ARGUMENTS[command];
    if (count === undefined) throw new Error(`Path command not supported: ${letter}`);
    const all = (rest.match(/[-+]?(\d*\.\d+|\d+)(e[-+]?\d+)?/gi) ?? []).map(Number);
    for (let at = 0; at === 0 || at < all.length; at += count || 1) {
      const numbers = all.slice(at, at + count);
      if (relative) {
        numbers.forEach((value, index) => {
          numbers[index] = value + ((command === "V" ? 1 : index) % 2 ? y : x);
        });
      }
      const [end = x0, last = y0] = numbers.slice(-2);
      if (command !== "V") x = end;
      if (command !== "H") y = command === "V" ? end : last;
      if (command === "M") [x0, y0] = [x, y];
      yield command === "H" || command === "V" ? ["L", [x, y]] : [command, numbers];
      if (command === "M") command = "L";
    }
  }
}

/** The outlines of SVG path data. */
export function outlines(d: string): Outline[] {
  const found: Outline[] = [];
  let [outline, x, y, handleX, handleY]: [Outline | undefined, number, number, number, number] = [
    undefined,
    0,
    0,
    0,
    0,
  ];

  const curve = (x1: number, y1: number, x2: number, y2: number, endX: number, endY: number) => {
    if (!outline) {
      // After a "Z" the path goes on from the corner that it returned to.
      outline = { c: false, v: [[x, y]], i: [[0, 0]], o: [[0, 0]] };
      found.push(outline);
    }
    outline.o[outline.o.length - 1] = [x1 - x, y1 - y];
    outline.v.push([endX, endY]);
    outline.i.push([x2 - endX, y2 - endY]);
    outline.o.push([0, 0]);
    [x, y, handleX, handleY] = [endX, endY, x2, y2];
  };

  for (const [command, [a = 0, b = 0, c = 0, e = 0, f = 0, g = 0]] of steps(d)) {
    if (command === "M") {
      [x, y, outline] = [a, b, undefined];
    } else if (command === "L") curve(x, y, a, b, a, b);
    else if (command === "C") curve(a, b, c, e, f, g);
    else if (command === "S") curve(2 * x - handleX, 2 * y - handleY, a, b, c, e);
    else if (command === "Q") curve(third(x, a), third(y, b), third(c, a), third(e, b), c, e);
    else if (outline) {
      [x, y] = close(outline);
      outline = undefined;
    }
    if (!"CS".includes(command)) [handleX, handleY] = [x, y];
  }
  return found;
}

/** Closes an outline; a last corner that lies on the first one is the same corner. */
function close(outline: Outline): Point {
  const [first = [0, 0], last = first] = [outline.v[0], outline.v.at(-1)];
  outline.c = true;
  if (outline.v.length > 1 && Math.hypot(first[0] - last[0], first[1] - last[1]) < 0.001) {
    outline.v.pop();
    outline.o.pop();
    outline.i[0] = outline.i.pop() ?? [0, 0];
  }
  return first;
}
