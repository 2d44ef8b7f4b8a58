import { useState } from "react";
import { showToast } from "./messages";
import type { Call } from "./request";
import { sendOnce } from "./sendOnce";
import { store } from "./store";

const shout = (text: string) => {
  setTimeout(() => showToast(text, { colorVariant: "danger", position: "center" }), 500);
};

const trouble = (httpStatus = 0) =>
  httpStatus < 300
    ? "Tidak ada koneksi. Harap periksa jaringan internet Anda."
    : `Sistem sedang dalam gangguan. \nKode Error : ${httpStatus}`;

interface SendOptions {
  /** What the user reads when the service hasn't answered. */
  unknown?: (httpStatus?: number) => string;
  refreshes?: string[];
}

/** Sends a form's credentials, one request at a time, and tells whether one runs. Whatever goes wrong becomes one text. */
export function useSend({ unknown = trouble, refreshes }: SendOptions = {}) {
  const [running, setRunning] = useState(0);
  const send = async <Data>(call: Call<Data>, done: (data: Data) => void, failed: (text: string) => void = shout) => {
    const { user } = store.getState().main;
    setRunning((count) => count + 1);
    const sent = sendOnce(call, {
      done,
      refused: (message) => {
        // The end of a session has been told already.
        if (!user || store.getState().main.user) failed(message || "Permintaan ditolak.");
      },
      unknown: (httpStatus) => failed(unknown(httpStatus)),
      refreshes,
    });
    await sent.finally(() => setRunning((count) => count - 1));
  };
  return [send, running > 0] as const;
}
