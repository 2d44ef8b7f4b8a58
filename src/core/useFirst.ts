import { showFailure } from "./messages";
import type { ServiceError } from "./reads";
import type { Call } from "./request";
import { useReader } from "./useReader";
import { useSend } from "./useSend";
import { useTask } from "./useTask";

/**
 * Sends what there can be only one of, such as a day's check-in: first it waits until it is known that the service holds
 * none, then it sends once. Without an answer the record is read anew.
 */
export function useFirst<Held>(held: Call<Held>, isThere: (held: Held) => boolean) {
  const read = useReader();
  const [send] = useSend({ refreshes: [held.name] });
  const [run, isSending] = useTask();
  const sendFirst = <Data>(call: Call<Data>, done: (data: Data) => void = () => {}) =>
    run(async () => {
      try {
        if (!isThere(await read(held))) await send(call, done);
      } catch (error) {
        showFailure((error as ServiceError).message);
      }
    });
  return [sendFirst, isSending] as const;
}
