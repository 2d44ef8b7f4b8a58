import { useEffect, useRef, useState } from "react";
import { useLocation } from "../../../core/location";
import { type Area, geofence } from "../../../helpers/geofence";

/** Where the user stands, and whether that is in the area: judged anew with each reading that finds an address. */
export function useArea(area: Area | undefined, margin: number) {
  const { lat, long, isOutdated, userAddress, errorMessage, storeGeolocation } = useLocation({ withAddress: true });
  const here = useRef({ lat, long });
  here.current = { lat, long };
  const [judged, setJudged] = useState<{ area: Area; inside: boolean; beyond: number }>();

  useEffect(() => {
    if (!area || !userAddress) return setJudged(undefined);
    setJudged((before) => (before?.area === area ? before : undefined));
    const position = here.current;
    const timer = setTimeout(() => setJudged({ area, ...geofence(position, area, margin) }), 500);
    return () => clearTimeout(timer);
  }, [area, userAddress, margin]);

  return {
    /** Nothing until the area has been judged. */
    standing: judged?.area === area ? judged : undefined,
    /** 0 for both until the first reading. */
    here: { lat, long },
    isOutdated,
    address: userAddress,
    errorMessage,
    locate: storeGeolocation,
  };
}
