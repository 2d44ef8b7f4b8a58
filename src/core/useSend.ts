import { useRef, useState } from "react";
import { showFailureSoon, toasts } from "./messages";
import { type Call, NO_CONNECTION, userNow } from "./request";
import { sendOnce } from "./sendOnce";

const trouble = (httpStatus = 0) =>
  httpStatus < 300 ? NO_CONNECTION : `Sistem sedang dalam gangguan. \nKode Error : ${httpStatus}`;

interface SendOptions {
  /** What the user reads when the service hasn't answered. */
  unknown?: (httpStatus?: number) => string;
  refreshes?: string[];
}

/**
 * Sends a form's credentials, one request at a time, and tells whether one runs. Whatever goes wrong becomes one text; a
 * double tap is silent.
 */
export function useSend({ unknown = trouble, refreshes }: SendOptions = {}) {
  const running = useRef(0);
  const [sending, setSending] = useState(false);
  const hasFailed = useRef(false);
  const count = (change: number) => {
    running.current += change;
    setSending(running.current > 0);
  };
  const send = async <Data>(
    call: Call<Data>,
    done: (data: Data) => void,
    failed: (text: string) => void = showFailureSoon,
  ) => {
    const asker = userNow();
    // Nobody else is told, and the end of a session has been told already.
    const there = () => userNow() === asker;
    const fail = (text: string) => {
      hasFailed.current = true;
      failed(text);
    };
    const again = running.current > 0;
    // What was refused before is no answer to this one.
    if (hasFailed.current && !again) toasts.hide();
    count(1);
    const sent = await sendOnce(call, {
      done: (data) => {
        hasFailed.current = false;
        if (there()) done(data);
      },
      refused: (message) => there() && fail(message || "Permintaan ditolak."),
      unknown: (httpStatus) => there() && fail(unknown(httpStatus)),
      refreshes,
    }).finally(() => count(-1));
    if (!sent && !again) fail("Permintaan sebelumnya masih diproses.");
  };
  return [send, sending] as const;
}
