import type { Shape } from "../src/assets/shapes";

/** A bitmap to be made: shapes in a box of their own units, and how many pixels one unit gets. */
export interface Picture {
  box: readonly [width: number, height: number];
  scale: number;
  shapes: Shape[];
  /** Without a ground the picture is transparent where no shape is. */
  ground?: string;
  /** Lettering in the application's bold face; x is the middle of each word. */
  words?: Word[];
}

export interface Word {
  text: string;
  x: number;
  y: number;
  size: number;
  fill: string;
}

/** Pictures by the path of their file. */
export type Pictures = Record<string, Picture>;
