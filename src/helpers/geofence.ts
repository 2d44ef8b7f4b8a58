interface Position {
  lat: number;
  long: number;
}

/** A round area, as the services describe it. A missing number counts as 0. */
export interface Area {
  lat?: number | string | null;
  long?: number | string | null;
  /** In metres. */
  max_radius?: number | string | null;
}

const EARTH_RADIUS = 6_371_009;
const radians = (degrees: number) => (degrees * Math.PI) / 180;

/** The distance of two positions in whole metres. */
export function distance(from: Position, to: Position): number {
  const half = (a: number, b: number) => Math.sin(radians(b - a) / 2) ** 2;
  const along = Math.cos(radians(from.lat)) * Math.cos(radians(to.lat)) * half(from.long, to.long);
  return Math.round(2 * EARTH_RADIUS * Math.asin(Math.min(1, Math.sqrt(half(from.lat, to.lat) + along))));
}

/**
 * Whether a position is inside an area and, if not, how many metres beyond the area's edge. `margin`, in metres, makes
 * the area larger for phones that read their position badly. Nobody is inside an area without a radius.
 */
export function geofence(position: Position, { lat, long, max_radius }: Area, margin = 0) {
  const radius = Number(max_radius) ? Number(max_radius) + margin : 0;
  const away = distance(position, { lat: Number(lat) || 0, long: Number(long) || 0 });
  const inside = radius > 0 && away <= radius;
  return { inside, beyond: inside ? 0 : away - radius };
}
