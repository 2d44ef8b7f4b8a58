import { type UseQueryResult, useQueries } from "@tanstack/react-query";
import { useReachability } from "../device/network";
import { fromBefore, useTell } from "./queries";
import { load, type Reply, shareData, stateOf, useKeys } from "./reads";
import type { Call } from "./request";

export type ReadState<Data> = ReturnType<typeof stateOf<Data>>;

/**
 * `useQuery` for several calls at once, whose number may change. `calls` gives each a name, under which its state comes
 * back. All are `optional`.
 */
export function useReads<All>(calls: { [Name in keyof All]: Call<All[Name]> }): {
  [Name in keyof All]: ReadState<All[Name]>;
} {
  const keyOf = useKeys();
  const tellOf = useTell();
  const reachable = useReachability();
  const entries = Object.entries<Call>(calls);
  const reads = useQueries({
    queries: entries.map(([, { showError = true, ...call }]) => {
      const queryKey = keyOf("one", call);
      return {
        queryKey,
        ...fromBefore<Reply<unknown>>(queryKey),
        queryFn: () => load({ ...call, optional: true }, showError && tellOf(queryKey)),
        enabled: !!reachable,
        structuralSharing: shareData,
      };
    }),
  });
  const states = entries.map(([name], index) => [
    name,
    stateOf(reads[index] as UseQueryResult<Reply<unknown>>, true, reachable),
  ]);
  return Object.fromEntries(states);
}
