type RGB = readonly [red: number, green: number, blue: number];

/** Reads "#" and 3, 6 or 8 hex digits; alpha is ignored, and what can't be read counts as black. */
const parse = (colour = ""): RGB => {
  if (!/^#([\da-f]{3}|[\da-f]{6}|[\da-f]{8})$/i.test(colour)) return [0, 0, 0];
  const digits = colour.length === 4 ? colour.replace(/[^#]/g, "$&$&") : colour;
  const channel = (at: number) => Number.parseInt(digits.slice(at, at + 2), 16) / 255;
  return [channel(1), channel(3), channel(5)];
};

const format = (rgb: RGB): string =>
  `#${rgb
    .map((value) =>
      Math.round(value * 255)
        .toString(16)
        .padStart(2, "0"),
    )
    .join("")}`;

/** Moves the lightness of the HSL model by so many percentage points; hue and saturation stay. */
const shift = (colour: string | undefined, points: number): string => {
  const rgb = parse(colour);
  const [max, min] = [Math.max(...rgb), Math.min(...rgb)];
  const lightness = (max + min) / 2;
  const moved = Math.min(1, Math.max(0, lightness + points / 100));
  // At a given hue and saturation the channels stand off the lightness in proportion to the room that it leaves them.
  const room = (value: number) => 1 - Math.abs(2 * value - 1);
  const spread = max === min ? 0 : room(moved) / room(lightness);
  return format(rgb.map((value) => moved + (value - lightness) * spread) as unknown as RGB);
};

export const lighten = (colour: string | undefined, points: number) => shift(colour, points);
export const darken = (colour: string | undefined, points: number) => shift(colour, -points);

/** The colour as "#" and six digits, without alpha. */
export const rewrite = (colour: string | undefined) => format(parse(colour));
