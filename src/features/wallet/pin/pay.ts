import { showFailure, toasts } from "../../../core/messages";
import { navigate } from "../../../core/navigation";
import { type ApiEnvelope, type Call, onError } from "../../../core/request";
import { sendOnce } from "../../../core/sendOnce";
import { store } from "../../../core/store";
import { MONEY_READS } from "../requests";
import type { PaymentCallback } from "./outcome";

export interface PayOptions<Data> {
  done: (data: Data) => void;
  /** In place of telling the user and showing the history. */
  unknown?: () => void;
  /** Reads that the payment makes stale besides the savings' own. */
  refreshes?: string[];
}

function openHistory(): void {
  const history = { screen: "mutation", initial: false } as const;
  navigate("main", { screen: "home", params: { screen: "wallet", initial: false, params: history } });
}

/** Without a reply only the history can tell whether the money has moved: that of the savings, or another one. */
export function onUnknownPayment(showHistory = openHistory): void {
  showFailure("Belum ada jawaban. Transaksi mungkin sudah berhasil: periksa mutasi ini sebelum mengulanginya.");
  showHistory();
}

/**
 * Sends a request that carries the PIN, once, and lets the pad or the payment sheet know how it ended. A refusal is
 * shown; nothing is ever sent a second time.
 */
export async function pay<Data>(
  call: Call<Data>,
  { done, unknown = onUnknownPayment, refreshes = [] }: PayOptions<Data>,
  callback?: PaymentCallback,
): Promise<void> {
  const { user } = store.getState().main;
  // The request layer may have ended the session, or the user may have left it.
  const isThere = () => user?.id === store.getState().main.user?.id;
  const refuse = (error_message: string) => {
    const there = isThere();
    const reply: ApiEnvelope = { status: "error", status_code: there ? undefined : 401, error_message };
    if (there) onError({ result: reply });
    callback?.onSettled(reply);
  };
  // What was refused before is no answer to this one.
  toasts.hide();
  const sent = await sendOnce(call, {
    refreshes: [...MONEY_READS, ...refreshes],
    // The pad hears of a success first: it closes whatever its caller makes of the data.
    done: (data) => {
      if (!isThere()) return refuse("");
      callback?.onSettled({ status: "success", data });
      done(data);
    },
    refused: (message) => refuse(message || "Permintaan ditolak."),
    unknown: () => {
      callback?.onSettled();
      if (isThere()) unknown();
    },
  });
  if (!sent) refuse("Transaksi sebelumnya masih diproses.");
}
