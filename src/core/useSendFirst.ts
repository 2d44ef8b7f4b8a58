import { showFailureSoon, toasts } from "./messages";
import { useWithTitle } from "./page";
import type { Call } from "./request";
import { tellUnread, useReader } from "./useReader";
import { useSendOnce } from "./useSendOnce";
import { useTask } from "./useTask";

/**
 * For a new record of which the service can have only one, such as a day's check-in; if there can be several, take
 * `useCreate`.
 *
 * `recordCall` reads the record, and `isThere` tells whether the reply has one. Nothing is sent before it is known that
 * there is none yet. After a failure the record is read anew: if it is there all the same, the message about the
 * failure goes, and the screen shows the record.
 */
export function useSendFirst<Stored>(recordCall: Call<Stored>, isThere: (reply: Stored | null) => boolean) {
  const read = useReader();
  const withTitle = useWithTitle();
  const [send] = useSendOnce({ refreshes: [recordCall.name] });
  const [run, isSending] = useTask();
  const isStored = async () => isThere(await read<Stored | null>({ ...recordCall, optional: true }));
  const sendFirst = <Data>(call: Call<Data>, done: (data: Data) => void = () => {}) =>
    run(async () => {
      try {
        if (await isStored()) return;
        let hasFailed = false;
        await send(call, done, (message) => {
          hasFailed = true;
          showFailureSoon(message);
        });
        if (hasFailed && (await isStored().catch(() => false))) toasts.hide();
      } catch (error) {
        tellUnread(error as Error, withTitle);
      }
    });
  return [sendFirst, isSending] as const;
}
