import { createContext, useContext, useEffect, useRef, useState } from "react";
import { showFailureSoon } from "../../core/messages";
import type { Call } from "../../core/request";
import { useSendOnce } from "../../core/useSendOnce";

/** Whether the window around a form is open; on its way out it still stands there. */
export const WindowOpen = createContext(true);

/** Of all attempts to get in, in whatever form they were made. */
let latest = 0;

/**
 * Sends what leads to a signed-in user, one request at a time for each form. Only the latest attempt on this phone
 * counts, and it waits for no earlier one. Whoever closes the window or leaves the form has taken theirs back.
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
    /** True when its outcome still counts. */
    const end = () => {
      if (running.current !== turn) return false;
      follow(0);
      return turn === latest;
    };
    // Only requests of one name wait for each other.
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
