/**
 * Makes Lottie documents, the format of the animations, from the application's own shapes. Layers and shapes are listed
 * in painting order, the back first. Shapes keep the coordinates in which they were drawn: a layer moves, turns and
 * grows from there.
 */
import { type Motion, property } from "./motion";
import { group, type Part, type Pose, pose } from "./parts";
import type { Point } from "./path";

export interface LayerOptions extends Pose {
  /** The name of a layer of the same list whose moves this one follows. */
  parent?: string;
  /** The frames between which the layer lives; by default from the document's first to its last. */
  from?: number;
  until?: number;
  /** The frame at which the layer's own time begins. */
  start?: number;
}
export interface Layer {
  ty: number;
  nm: string;
  [field: string]: unknown;
}

const layer = (ty: number, nm: string, options: LayerOptions, rest: object): Layer => {
  const { parent, from: ip, until: op, start: st = 0, ...where } = options;
  return { ty, nm, parent, ip, op, st, sr: 1, bm: 0, ddd: 0, ks: pose(where), ...rest };
};
export const shapes = (name: string, parts: Part[], options: LayerOptions = {}) =>
  layer(4, name, options, { shapes: parts.map(group).reverse() });
/** An invisible layer, which other layers name as their `parent` in order to move together. */
export const carrier = (name: string, options: LayerOptions = {}) => layer(3, name, options, {});
export const picture = (name: string, refId: string, options: LayerOptions = {}) => layer(2, name, options, { refId });

interface SceneOptions extends LayerOptions {
  /** Which second of the scene plays at which frame. By default the scene plays once at its normal speed. */
  time?: Motion;
  /** An expression for the same, which some players support. */
  expression?: string;
}
/** Shows a composition, cropped to a box. */
export const scene = (name: string, refId: string, [w, h]: Point, options: SceneOptions = {}) => {
  const { time, expression: x, ...rest } = options;
  return layer(0, name, rest, { refId, w, h, ...(time && { tm: { ...property(time), ...(x && { x }) } }) });
};

/** Shows the layer only where the matte is opaque. */
export const within = (matte: Layer, shown: Layer): Layer[] => [
  { ...shown, tt: 1 },
  { ...matte, td: 1 },
];

/** Puts the layers into Lottie's form: the top layer comes first, and layers name each other by numbers. */
function stack(layers: (Layer | Layer[])[], end: number): Layer[] {
  const list = layers.flat().reverse();
  return list.map(({ parent, ip = 0, op = end, ...rest }, index) => {
    const followed = list.findIndex(({ nm }) => nm === parent) + 1;
    if (parent && !followed) throw new Error(`No layer to follow: ${parent}`);
    return { ind: index + 1, ...(parent ? { parent: followed } : {}), ip, op, ...rest };
  });
}

export interface Asset {
  id: string;
  [field: string]: unknown;
}
/** A group of layers, to be placed by `scene`. */
export const composition = (id: string, end: number, ...layers: (Layer | Layer[])[]): Asset => ({
  id,
  layers: stack(layers, end),
});
export interface Bitmap {
  size: Point;
  /** Where its top left corner belongs on the canvas. */
  at: Point;
  png: string;
}
/** Pictures embedded in the document, for `picture` to place: image_0, image_1 and so on. */
export const bitmaps = (pictures: Bitmap[]): Asset[] =>
  pictures.map(({ size: [w, h], png }, index) => ({
    id: `image_${index}`,
    w,
    h,
    u: "",
    p: `data:image/png;base64,${png}`,
    e: 1,
  }));

/**
 * Puts embedded pictures where they belong. A picture turns and grows around the point `[right, down]`, where [1, 1] is
 * its lower right corner.
 */
export const placing =
  (pictures: Bitmap[]) =>
  (name: string, index: number, [right, down]: Point = [0, 0], options: LayerOptions = {}): Layer => {
    const { size, at } = pictures[index] as Bitmap;
    const anchor: Point = [size[0] * right, size[1] * down];
    return picture(name, `image_${index}`, { anchor, place: [at[0] + anchor[0], at[1] + anchor[1]], ...options });
  };

export interface LottieDocument {
  v: string;
  meta?: Record<string, string>;
  fr: number;
  ip: number;
  op: number;
  w: number;
  h: number;
  nm: string;
  ddd: number;
  assets: Asset[];
  layers: Layer[];
  markers: never[];
  chars?: never[];
}
type About = Partial<Omit<LottieDocument, "layers">> & Pick<LottieDocument, "nm" | "op">;

/** A document of `op` frames; unless told otherwise 30 of them make a second and the canvas is 400 units square. */
export const animation = (about: About, ...layers: (Layer | Layer[])[]): LottieDocument => ({
  v: "5.7.4",
  fr: 30,
  ip: 0,
  w: 400,
  h: 400,
  ddd: 0,
  assets: [],
  markers: [],
  ...about,
  layers: stack(layers, about.op),
});
