import { useQuery } from "../../../core/queries";
import { distance } from "../../../helpers/geofence";
import { useArea } from "../../staff";
import { campusPlace } from "../requests";

/** Where the campus is, and where the phone is. */
export function useCampus() {
  const { data: place, error, refetch } = useQuery(campusPlace());
  const { standing, here, address, errorMessage, locate } = useArea(place, 0);
  return {
    place,
    /** Why the place isn't known, and another try. */
    failure: !place && error ? { error, onRetry: refetch } : undefined,
    here,
    address,
    errorMessage,
    locate,
    /** Whoever wasn't found outside yet counts as inside. */
    inside: standing?.inside !== false,
    /** Metres from the middle of the campus. */
    away: place && Math.round(distance(here, place)),
    /** Nothing can be sent before it is known where the campus and the phone are. */
    located: !!place && !errorMessage && (here.lat !== 0 || here.long !== 0),
  };
}

export type Campus = ReturnType<typeof useCampus>;
