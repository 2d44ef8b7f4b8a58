import { useState } from "react";
import { useToday } from "../../../core/today";
import { dayOf } from "../../../helpers/dates";
import type { MarkingParams } from "./useMarking";

/**
 * For a scanner that is left on overnight: if it was opened for today's date of a daily activity, it marks pupils for
 * the new day from midnight on.
 */
export function useCurrentDay(params: MarkingParams): MarkingParams {
  const selectedDate = dayOf(useToday());
  const [goesOn] = useState(params.isDaily && params.selectedDate === selectedDate);
  return goesOn ? { ...params, selectedDate } : params;
}
