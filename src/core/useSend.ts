import { useState } from "react";
import { showFailureSoon } from "./messages";
import { type Call, NO_CONNECTION, userNow } from "./request";
import { sendOnce } from "./sendOnce";

const trouble = (httpStatus = 0) =>
  httpStatus < 300 ? NO_CONNECTION : `Sistem sedang dalam gangguan. \nKode Error : ${httpStatus}`;

interface SendOptions {
  /** What the user reads when the service hasn't answered. */
  unknown?: (httpStatus?: number) => string;
  refreshes?: string[];
}

/** Sends a form's credentials, one request at a time, and tells whether one runs. Whatever goes wrong becomes one text. */
export function useSend({ unknown = trouble, refreshes }: SendOptions = {}) {
  const [running, setRunning] = useState(0);
  const send = async <Data>(
    call: Call<Data>,
    done: (data: Data) => void,
    failed: (text: string) => void = showFailureSoon,
  ) => {
    const asker = userNow();
    // Nobody else is told, and the end of a session has been told already.
    const there = () => userNow() === asker;
    setRunning((count) => count + 1);
    const sent = sendOnce(call, {
      done: (data) => there() && done(data),
      refused: (message) => there() && failed(message || "Permintaan ditolak."),
      unknown: (httpStatus) => there() && failed(unknown(httpStatus)),
      refreshes,
    });
    await sent.finally(() => setRunning((count) => count - 1));
  };
  return [send, running > 0] as const;
}
