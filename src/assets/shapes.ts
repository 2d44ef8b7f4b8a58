/**
 * Pictures as data. A shape is a path in SVG path data, filled or stroked. The application draws shapes as vectors and
 * plays them as animations, and art/ renders them to bitmaps.
 */
export interface Shape {
  d: string;
  /** A colour; without one the shape is only stroked. */
  fill?: string;
  stroke?: string;
  strokeWidth?: number;
  opacity?: number;
  evenOdd?: boolean;
  /** Where `place` has put the shape: shifted by x and y after scaling by sx and sy. */
  at?: Place;
}

export type Place = readonly [x: number, y: number, sx: number, sy: number];

const K = 0.5523; // how far a Bézier curve's handles reach to look like a quarter of a circle

/** An ellipse, or a circle when only one radius is given. */
export const disc = (x: number, y: number, rx: number, ry = rx): string =>
  `M${x - rx} ${y}C${x - rx} ${y - ry * K} ${x - rx * K} ${y - ry} ${x} ${y - ry}` +
  `C${x + rx * K} ${y - ry} ${x + rx} ${y - ry * K} ${x + rx} ${y}` +
  `C${x + rx} ${y + ry * K} ${x + rx * K} ${y + ry} ${x} ${y + ry}` +
  `C${x - rx * K} ${y + ry} ${x - rx} ${y + ry * K} ${x - rx} ${y}Z`;

/** A rectangle with its top left corner at x, y and rounded corners. */
export const box = (x: number, y: number, width: number, height: number, radius = 0): string => {
  const r = Math.min(radius, width / 2, height / 2);
  const [right, bottom, k] = [x + width, y + height, r * (1 - K)];
  return (
    `M${x + r} ${y}L${right - r} ${y}C${right - k} ${y} ${right} ${y + k} ${right} ${y + r}` +
    `L${right} ${bottom - r}C${right} ${bottom - k} ${right - k} ${bottom} ${right - r} ${bottom}` +
    `L${x + r} ${bottom}C${x + k} ${bottom} ${x} ${bottom - k} ${x} ${bottom - r}` +
    `L${x} ${y + r}C${x} ${y + k} ${x + k} ${y} ${x + r} ${y}Z`
  );
};

/** A closed outline through the given points. */
export const poly = (...points: [x: number, y: number][]): string =>
  `M${points.map(([x, y]) => `${x} ${y}`).join("L")}Z`;

/** The same shapes, scaled, then moved, and mirrored from left to right if `mirrored` is true. */
export const place = (shapes: Shape[], x: number, y: number, scale = 1, mirrored = false): Shape[] => {
  const [sx, sy] = [mirrored ? -scale : scale, scale];
  return shapes.map((shape) => {
    const [x0, y0, sx0, sy0] = shape.at ?? [0, 0, 1, 1];
    return { ...shape, at: [x + x0 * sx, y + y0 * sy, sx0 * sx, sy0 * sy] };
  });
};

/** The attributes under which SVG knows a shape. */
export const svgAttributes = ({ d, fill, stroke, strokeWidth, opacity, evenOdd, at }: Shape) => ({
  d,
  fill: fill ?? "none",
  ...(stroke && { stroke, strokeWidth: strokeWidth ?? 1 }),
  ...(opacity !== undefined && { opacity }),
  ...(evenOdd && { fillRule: "evenodd" as const, clipRule: "evenodd" as const }),
  ...(at && { transform: `matrix(${at[2]} 0 0 ${at[3]} ${at[0]} ${at[1]})` }),
});
