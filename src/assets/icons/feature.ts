import { darken, lighten, rewrite } from "../../helpers/colour";
import { drawing } from "../drawing";
import { head, type Person } from "../figures";
import { palette, type Tone, tones } from "../palette";
import { disc, place, type Shape } from "../shapes";
import { ball, recolour } from "../solids";

/** Every feature icon stands on a disc that fills its box. */
export const BOX = "0 0 73.29 73.29";
const R = 36.65;
export const ground = (fill: string): Shape => ({ d: disc(R, R, R), fill });

/** The caller's colour in the light and in the shade, or `fallback` if the caller gives none. */
export const tone = (colour: string | undefined, fallback: Tone): Tone =>
  colour ? [rewrite(colour), darken(colour, 8)] : fallback;

/** The colour of the pale disc that goes with the caller's second colour. */
export const groundColour = (colorSecondary?: string) => (colorSecondary ? lighten(colorSecondary, 37) : palette.sky);

export interface Tones {
  main: Tone;
  accent: Tone;
  ground: string;
}

/** An icon whose main object takes the caller's first colour, its details and its ground the second. */
export const featureIcon = (shapes: (tones: Tones) => Shape[]) =>
  drawing(BOX, ({ color, colorSecondary }) => {
    const below = groundColour(colorSecondary);
    return [
      ground(below),
      ...shapes({ main: tone(color, tones.green), accent: tone(colorSecondary, tones.gold), ground: below }),
    ];
  });

/** A green seal at the lower right that carries a mark around 56, 52. */
export const badge = (mark: Shape): Shape[] => [...ball(56, 52, 11, [palette.greenLight, palette.green]), mark];

/**
 * A person's head and shoulders, down to the edge of the disc. The shoulders are widest near x at the height y, and
 * have to fit into the disc there. `exchange` gives the head other colours.
 */
export function portrait(person: Person, x = R, y = 62, scale = 0.64, exchange: Record<string, string> = {}): Shape[] {
  const [light, dark] = person.outfit ?? tones.green;
  const at = (px: number, py: number) => `${(x + (px - 50) * scale).toFixed(2)} ${(y + (py - 100) * scale).toFixed(2)}`;
  const edge = (px: number) => {
    const across = x + (px - 50) * scale - R;
    return `${(R + across).toFixed(2)} ${(R + Math.sqrt(R ** 2 - across ** 2)).toFixed(2)}`;
  };
  const left = `A${R} ${R} 0 0 1 ${edge(10)}L${at(10, 100)}C${at(10, 80)} ${at(24, 69)} ${at(42, 65)}L${at(58, 65)}`;
  return [
    { d: `M${edge(90)}${left}C${at(76, 69)} ${at(90, 80)} ${at(90, 100)}Z`, fill: dark },
    { d: `M${edge(73)}${left}C${at(70, 73)} ${at(74, 86)} ${at(73, 100)}Z`, fill: light },
    ...place(recolour(head({ detail: false, ...person }), exchange), x - 50 * scale, y - 100 * scale, scale),
  ];
}
