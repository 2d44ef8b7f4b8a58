import { useCallback, useRef, useState } from "react";
import { showFailureSoon } from "../../core/messages";
import { load, ServiceError } from "../../core/reads";
import type { Call } from "../../core/request";
import { rowsIn } from "../../helpers/rows";
import type { FoundStudent } from "../students";

type Search = Call<FoundStudent[] | null>;

function readFound(reply?: FoundStudent[] | null): FoundStudent[] {
  if (reply && !Array.isArray(reply)) throw new ServiceError("Sistem sedang dalam gangguan.");
  return rowsIn(reply);
}

/** Searches for pupils. Only the result of the latest search counts. If that failed, `found` is undefined, not []. */
export function useFinder() {
  const [state, setState] = useState<{ running?: Search; found?: FoundStudent[] }>({});
  const latest = useRef<Search>(undefined);
  const find = useCallback(async (search: Search): Promise<FoundStudent[] | undefined> => {
    latest.current = search;
    setState({ running: search });
    const found = await load({ ...search, optional: true }, false)
      .then(({ data }) => readFound(data))
      .catch(({ message }: ServiceError) => void (message && showFailureSoon(message)));
    if (latest.current !== search) return undefined;
    setState({ found });
    return found;
  }, []);
  return { find, ...state };
}
