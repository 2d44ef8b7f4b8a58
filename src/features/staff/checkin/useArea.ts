import { useLocation } from "../../../core/location";
import { type Area, geofence } from "../../../helpers/geofence";

/** Where the user stands, and whether that is in the area. The position alone tells, also when it has no address. */
export function useArea(area: Area | undefined, margin: number) {
  const { lat, long, userAddress, storeGeolocation, ...state } = useLocation({ withAddress: true });
  const here = { lat, long };
  const isKnown = lat !== 0 || long !== 0;
  return {
    ...state,
    /** 0 for both until the first reading. */
    here,
    /** Nothing while the position isn't known. */
    standing: area && isKnown ? geofence(here, area, margin) : undefined,
    address: userAddress,
    locate: storeGeolocation,
  };
}
