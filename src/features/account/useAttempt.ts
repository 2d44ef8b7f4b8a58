import { createContext, useContext, useEffect, useRef, useState } from "react";
import { showFailureSoon } from "../../core/messages";
import type { Call } from "../../core/request";
import { useSendOnce } from "../../core/useSendOnce";

/** Whether the window around a form is open. It is false while the window closes, though the form is still there. */
export const WindowOpen = createContext(true);

/** The number of the latest attempt to sign in or to register, in any form. */
let latest = 0;

/**
 * Sends the requests by which a user signs in or registers, one at a time for each form. Only the latest attempt on
 * this phone counts, and it doesn't wait for earlier ones. An attempt stops counting when the user closes the window or
 * leaves the form.
 */
export function useAttempt() {
  const open = useContext(WindowOpen);
  const [send] = useSendOnce();
  const running = useRef(0);
  const [sending, setSending] = useState(false);
  const follow = (attempt: number) => {
    running.current = attempt;
    setSending(attempt > 0);
  };
  // biome-ignore lint/correctness/useExhaustiveDependencies: when the window closes or the form goes
  useEffect(() => () => follow(0), [open]);

  const attempt = async <Data>(
    call: Call<Data>,
    done: (data: Data) => void,
    failed: (text: string) => void = showFailureSoon,
  ) => {
    if (running.current) return;
    const turn = ++latest;
    follow(turn);
    /** Ends the attempt. Gives true if its outcome still counts. */
    const end = () => {
      if (running.current !== turn) return false;
      follow(0);
      return turn === latest;
    };
    // `sendOnce` refuses a request while another one of the same name runs, so each attempt has its own name.
    const alone = { ...call, name: `${call.name} ${turn}` };
    await send<Data>(
      alone,
      (data) => end() && done(data),
      (text) => end() && failed(text),
    );
    end();
  };
  return { attempt, sending, takeBack: () => follow(0) };
}
