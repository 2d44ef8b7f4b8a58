import { useState } from "react";
import { formatDateTime } from "../../../helpers/dates";
import { getMonthsBeetwenDate } from "./periods";
import type { AcademicPeriod } from "./records";

/** The present month if the period has it, else the period's first month. */
function defaultMonth(months: string[]): string | undefined {
  const now = formatDateTime(new Date(), "YYYY-MM");
  return months.includes(now) ? now : months[0];
}

/**
 * The period and the month whose scores are shown. The first period is chosen at first, and again when the list of
 * periods has changed.
 */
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
    /** The chosen month stays, even if it lies outside the new period. */
    choosePeriod: (value: string) => {
      setMonth(month);
      setChosen({ of: known, id: periods.find(({ id }) => String(id) === value)?.id });
    },
  };
}
