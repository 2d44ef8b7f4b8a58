import { showFailureSoon, toasts } from "./messages";
import { useNamed } from "./page";
import type { Call } from "./request";
import { tellUnread, useReader } from "./useReader";
import { useSendOnce } from "./useSendOnce";
import { useTask } from "./useTask";

/**
 * Sends what there can be only one of, such as a day's check-in: first it waits until it is known that the service holds
 * none, then it sends once. After a failure the record is read anew: if it is there all the same, it shows, and no message
 * lies over it.
 */
export function useSendFirst<Held>(held: Call<Held>, isThere: (held: Held | null) => boolean) {
  const read = useReader();
  const named = useNamed();
  const [send] = useSendOnce({ refreshes: [held.name] });
  const [run, isSending] = useTask();
  const isHeld = async () => isThere(await read<Held | null>({ ...held, optional: true }));
  const sendFirst = <Data>(call: Call<Data>, done: (data: Data) => void = () => {}) =>
    run(async () => {
      try {
        if (await isHeld()) return;
        let hasFailed = false;
        await send(call, done, (message) => {
          hasFailed = true;
          showFailureSoon(message);
        });
        if (hasFailed && (await isHeld().catch(() => false))) toasts.hide();
      } catch (error) {
        tellUnread(error as Error, named);
      }
    });
  return [sendFirst, isSending] as const;
}
