import { useState } from "react";
import { showToast } from "../../core/messages";
import type { Call } from "../../core/request";
import { sendOnce } from "../../core/sendOnce";
import { store } from "../../core/store";

const shout = (text: string) => {
  setTimeout(() => showToast(text, { colorVariant: "danger", position: "center" }), 500);
};

const trouble = (httpStatus = 0) =>
  httpStatus < 300
    ? "Tidak ada koneksi. Harap periksa jaringan internet Anda."
    : `Sistem sedang dalam gangguan. \nKode Error : ${httpStatus}`;

/** Sends a form's credentials, one request at a time, and tells whether one runs. Whatever goes wrong becomes one text. */
export function useSend() {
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
      unknown: (httpStatus) => failed(trouble(httpStatus)),
    });
    await sent.finally(() => setRunning((count) => count - 1));
  };
  return [send, running > 0] as const;
}
