interface Position {
  lat: number;
  long: number;
}

/** As the services describe a place; what they don't say counts as 0. */
export interface Area {
  lat?: number | string | null;
  long?: number | string | null;
  /** Metres. */
  max_radius?: number | string | null;
}

const EARTH = 6_371_009;
const radians = (degrees: number) => (degrees * Math.PI) / 180;

/** Metres between two positions, along the ground. */
export function distance(from: Position, to: Position): number {
  const half = (a: number, b: number) => Math.sin(radians(b - a) / 2) ** 2;
  const along = Math.cos(radians(from.lat)) * Math.cos(radians(to.lat)) * half(from.long, to.long);
  return 2 * EARTH * Math.asin(Math.min(1, Math.sqrt(half(from.lat, to.lat) + along)));
}

/**
 * Whether a position lies in a place, and else how many metres beyond its edge. The margin, in metres, forgives phones that
 * read their position badly; nobody is inside a place without a radius.
 */
export function geofence(position: Position, { lat, long, max_radius }: Area, margin = 0) {
  const radius = Number(max_radius) ? Number(max_radius) + margin : 0;
  const away = distance(position, { lat: Number(lat) || 0, long: Number(long) || 0 });
  const inside = radius > 0 && away <= radius;
  return { inside, beyond: inside ? 0 : Math.round(away) - radius };
}
