import { useQuery } from "../../../core/queries";
import type { Call } from "../../../core/request";
import type { SchoolEvent } from "../records";
import { rowsAt } from "../rowsAt";

const select = rowsAt<SchoolEvent>("events");

export const useEvents = (call: Call) => useQuery<SchoolEvent[]>({ ...call, data: undefined, select });
