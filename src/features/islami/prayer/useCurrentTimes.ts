import { useRef } from "react";
import { useQuery } from "../../../core/queries";
import { useAppSelector } from "../../../core/store";
import type { CurrentPrayerTimes } from "../records";
import { currentPrayerTimes } from "../requests";
import { isNear, type Place, placeKey } from "./places";

/**
 * Today's prayer times at the phone's position. Until they have loaded, those of the day before or of a place nearby
 * show.
 */
export function useCurrentTimes(): CurrentPrayerTimes | undefined {
  const lat = useAppSelector(({ main }) => main.lat);
  const long = useAppSelector(({ main }) => main.long);
  const { data } = useQuery({
    ...currentPrayerTimes(),
    keys: placeKey({ lat, long }),
    showError: false,
  });
  const last = useRef<Place & { data: CurrentPrayerTimes }>(undefined);
  if (data) last.current = { lat, long, data };
  return last.current && isNear(last.current, { lat, long }) ? last.current.data : undefined;
}
