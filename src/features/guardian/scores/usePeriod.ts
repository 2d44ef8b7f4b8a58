import { useState } from "react";
import { formatDateTime } from "../../../helpers/dates";
import { getMonthsBeetwenDate } from "./periods";
import type { AcademicPeriod } from "./records";

/** Today's month, where the period has it. */
function defaultMonth(months: string[]): string | undefined {
  const now = formatDateTime(new Date(), "YYYY-MM");
  return months.includes(now) ? now : months[0];
}

/** Which period and month are looked at: at first the first period, until the school has other ones. */
export function usePeriod(periods: AcademicPeriod[]) {
  const known = periods.map(({ id }) => id).join();
  const [chosen, setChosen] = useState({ of: known, id: periods[0]?.id });
  const [picked, setMonth] = useState<string>();
  const period = (chosen.of === known && periods.find(({ id }) => id === chosen.id)) || periods[0];
  const months = getMonthsBeetwenDate(period?.date_start, period?.date_end);
  const month = picked ?? defaultMonth(months);
  return {
    period,
    months,
    month,
    setMonth,
    /** The month stays, also where it lies outside. */
    choosePeriod: (value: string) => {
      setMonth(month);
      setChosen({ of: known, id: periods.find(({ id }) => String(id) === value)?.id });
    },
  };
}
