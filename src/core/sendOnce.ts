import { refresh } from "./queries";
import { type Call, exchange, userNow } from "./request";

const running = new Set<string>();

export interface Outcomes<Data> {
  /** The service has carried it out. */
  done: (data: Data) => void;
  /** The service has said no; its message is for the user. */
  refused: (message: string) => void;
  /** No reply, or none of the service's own: it may have been carried out all the same. */
  unknown: (httpStatus?: number) => void;
  /** Names of cached reads that the change makes stale; after an unknown outcome they tell what has happened. */
  refreshes?: string[];
}

/**
 * Sends a request that moves money or changes a credential: one at a time for each user and name, never repeated, never
 * kept for later. A call while one runs does nothing and gives false.
 */
export async function sendOnce<Data>(call: Call<Data>, outcomes: Outcomes<Data>): Promise<boolean> {
  const turn = `${userNow()} ${call.name}`;
  if (running.has(turn)) return false;
  running.add(turn);
  try {
    const { envelope, own, httpStatus } = await exchange(call, false);
    if (!own || envelope.status === "success") refresh(...(outcomes.refreshes ?? []));
    if (own && envelope.status === "success") outcomes.done(envelope.data as Data);
    else if (own) outcomes.refused(envelope.error_message ?? "");
    else outcomes.unknown(httpStatus);
    return true;
  } finally {
    running.delete(turn);
  }
}
