import { useCallback, useRef, useState } from "react";
import { type Call, Request } from "../../core/request";
import { rowsIn } from "../../helpers/rows";
import type { FoundStudent } from "../students";

type Search = Call<FoundStudent[] | null>;

/** Looks for students. What was found counts for the latest search alone; a failed one has found nothing, not nobody. */
export function useFinder() {
  const [state, setState] = useState<{ running?: Search; found?: FoundStudent[] }>({});
  const latest = useRef<Search>(undefined);
  const find = useCallback(async (search: Search): Promise<FoundStudent[] | undefined> => {
    latest.current = search;
    setState({ running: search });
    const reply = await Request(search);
    if (latest.current !== search) return undefined;
    const found = reply === undefined ? undefined : rowsIn(reply);
    setState({ found });
    return found;
  }, []);
  return { find, ...state };
}
