import { useQuery } from "../../../core/queries";
import { pageOf, type Reply, ServiceError } from "../../../core/reads";
import { useAppSelector } from "../../../core/store";
import type { PrayerCalendarDay } from "../records";
import { prayerMonth } from "../requests";
import { timesOn } from "./schedule";

/** A month without days counts as a failure, so that the phone's copy of that month stays. */
function daysOf({ data }: Reply<unknown>): Reply<PrayerCalendarDay[]> {
  const { items } = pageOf<PrayerCalendarDay>(data);
  if (items.length === 0) throw new ServiceError("");
  return { data: items };
}

/** The prayer times of a day at the phone's last known position. If no position is known, nothing loads. */
export function useTimes(day: Date) {
  const lat = useAppSelector(({ main }) => main.lat);
  const long = useAppSelector(({ main }) => main.long);
  const located = lat !== 0 && long !== 0;
  const month = useQuery({
    ...prayerMonth(day.getMonth() + 1, { year: day.getFullYear(), lat, long }),
    select: daysOf,
    enabled: located,
    showError: false,
  });
  return { located, month, times: located ? timesOn(month.data, day) : undefined };
}
