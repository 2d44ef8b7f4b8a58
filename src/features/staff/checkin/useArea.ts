import { useLocation } from "../../../core/location";
import { type Area, geofence } from "../../../helpers/geofence";

/** The user's position, and whether it is inside an area. Only the position counts: its address may be missing. */
export function useArea(area: Area | undefined, margin: number) {
  const { lat, long, userAddress, storeGeolocation, ...state } = useLocation({ withAddress: true });
  const here = { lat, long };
  const isKnown = lat !== 0 || long !== 0;
  return {
    ...state,
    /** Both are 0 until the phone has read its position. */
    here,
    /** Whether the user is inside the area, and how far from it. Undefined while the position isn't known. */
    standing: area && isKnown ? geofence(here, area, margin) : undefined,
    address: userAddress,
    locate: storeGeolocation,
  };
}
