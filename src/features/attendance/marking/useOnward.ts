import { useState } from "react";
import { useToday } from "../../../core/today";
import { dayOf } from "../../../helpers/dates";
import type { MarkingParams } from "./useMarking";

/** Nobody looks at a scanner that is left on: opened for today at a daily activity, it goes on with the new day. */
export function useOnward(params: MarkingParams): MarkingParams {
  const selectedDate = dayOf(useToday());
  const [goesOn] = useState(params.isDaily && params.selectedDate === selectedDate);
  return goesOn ? { ...params, selectedDate } : params;
}
