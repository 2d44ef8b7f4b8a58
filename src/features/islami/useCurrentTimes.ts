import { useRef } from "react";
import { useQueryGet } from "../../core/queries";
import { useAppSelector } from "../../core/store";
import { isNear, type Place, placeKey } from "./places";
import type { CurrentPrayerTimes } from "./records";
import { currentPrayerTimes } from "./requests";

/** Today's times where the phone is. Until they are there, those of a place nearby serve. */
export function useCurrentTimes(): CurrentPrayerTimes | undefined {
  const lat = useAppSelector(({ main }) => main.lat);
  const long = useAppSelector(({ main }) => main.long);
  const { data } = useQueryGet(currentPrayerTimes(), { keys: { place: placeKey({ lat, long }) } });
  const last = useRef<Place & { data: CurrentPrayerTimes }>(undefined);
  if (data) last.current = { lat, long, data };
  return last.current && isNear(last.current, { lat, long }) ? last.current.data : undefined;
}
