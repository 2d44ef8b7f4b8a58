import { distance } from "../../../helpers/geofence";

export interface Place {
  lat: number;
  long: number;
}

/**
 * Gives the same text for positions within about a kilometre, since two readings of one position always differ a
 * little.
 */
export const placeKey = ({ lat, long }: Place): string => `${lat.toFixed(2)} ${long.toFixed(2)}`;

/** Whether two places have practically the same prayer times. */
export const isNear = (one: Place, other: Place): boolean => distance(one, other) < 20_000;
