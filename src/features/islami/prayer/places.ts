import { distance } from "../../../helpers/geofence";

export interface Place {
  lat: number;
  long: number;
}

/** No two readings of a position are alike: this tells places apart that lie about a kilometre from each other. */
export const placeKey = ({ lat, long }: Place): string => `${lat.toFixed(2)} ${long.toFixed(2)}`;

/** Within 20 km prayer times are as good as the same. */
export const isNear = (one: Place, other: Place): boolean => distance(one, other) < 20_000;
