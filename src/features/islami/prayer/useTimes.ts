import { useList } from "../../../core/queries";
import { useAppSelector } from "../../../core/store";
import { prayerMonth } from "../requests";
import { timesOn } from "./schedule";

/** The prayer times of a day, where the phone was last found; without such a place nothing is asked for. */
export function useTimes(day: Date) {
  const lat = useAppSelector(({ main }) => main.lat);
  const long = useAppSelector(({ main }) => main.long);
  const located = lat !== 0 && long !== 0;
  const month = useList({
    ...prayerMonth(day.getMonth() + 1, { year: day.getFullYear(), lat, long }),
    enabled: located,
    showError: false,
  });
  return { located, month, times: located ? timesOn(month.data, day) : undefined };
}
