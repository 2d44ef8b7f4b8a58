import { CancelledError } from "@tanstack/react-query";
import { FRESH } from "./comeBack";
import { showFailure } from "./messages";
import { queryClient } from "./queries";
import { load, type Reply, shareData, useKeys } from "./reads";
import type { Call } from "./request";

/**
 * For a tap that needs data which the screen also reads. If the data is there, and less than ten minutes old, it comes
 * at once. Otherwise the tap waits for the request that runs already, or for a new one. Throws a `ServiceError`, and
 * shows no message itself.
 */
export function useReader() {
  const keyOf = useKeys();
  return async <Data>(call: Call<Data>): Promise<Data> => {
    const { data } = await queryClient.fetchQuery<Reply<Data>>({
      queryKey: keyOf("one", call),
      queryFn: () => load(call, false),
      staleTime: FRESH,
      structuralSharing: shareData,
    });
    return data;
  };
}

/**
 * Tells the user that a tap could do nothing, since its data couldn't be read. A read that was cancelled needs no
 * message: its user has signed out.
 */
export function tellUnread(error: Error, withTitle = (text: string) => text): void {
  if (!(error instanceof CancelledError)) showFailure(withTitle(error.message || "Data tidak dapat dimuat."));
}
