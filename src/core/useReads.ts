import { type UseQueryResult, useQueries } from "@tanstack/react-query";
import { useReachability } from "../device/network";
import { fromBefore } from "./queries";
import { load, type Reply, shareData, stateOf, useKeys } from "./reads";
import type { Call } from "./request";

export type ReadState<Data> = ReturnType<typeof stateOf<Data>>;

/**
 * `useQuery` for calls whose number changes, each by its own name. All are `optional`. Of a failure only the screen is
 * told, which shows it where the data would stand.
 */
export function useReads<All>(calls: { [Name in keyof All]: Call<All[Name]> }): {
  [Name in keyof All]: ReadState<All[Name]>;
} {
  const keyOf = useKeys();
  const reachable = useReachability();
  const named = Object.entries<Call>(calls);
  const reads = useQueries({
    queries: named.map(([, call]) => {
      const queryKey = keyOf("one", call);
      return {
        queryKey,
        ...fromBefore<Reply<unknown>>(queryKey),
        queryFn: () => load({ ...call, optional: true }, false),
        enabled: reachable === true,
        structuralSharing: shareData,
      };
    }),
  });
  const states = named.map(([name], index) => [
    name,
    stateOf(reads[index] as UseQueryResult<Reply<unknown>>, true, reachable),
  ]);
  return Object.fromEntries(states);
}
