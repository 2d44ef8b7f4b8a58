import { showFailure, showFailureSoon, showToast, toasts } from "../../../core/messages";
import { navigate, navigationRef } from "../../../core/navigation";
import type { Call } from "../../../core/request";
import { sendOnce } from "../../../core/sendOnce";
import { MONEY_READS } from "../requests";
import { forgetMoney } from "./forgetMoney";
import type { Ended, PaymentCallback } from "./outcome";
import { sendPayment } from "./sendPayment";

export interface PayOptions<Data> {
  /** "Pembayaran zakat": tells whoever has gone on meanwhile what a message is about. Without one they hear nothing. */
  name?: string;
  /** Tells it from other payments where the request holds only a code for what is paid. */
  about?: unknown;
  /** False where none moves. A payment asks first when the same one is still without an answer. */
  movesMoney?: boolean;
  /** Wherever the payer is by now. */
  done?: (data: Data) => void;
  /** Shows the success where it was paid. */
  show?: (data: Data) => void;
  /** Where it was paid, in place of saying that there is no answer and showing the savings' history. */
  unknown?: () => void;
  /** Where else than in the savings' history it shows. */
  history?: string;
  /** Reads that the payment makes stale besides the savings' own. */
  refreshes?: string[];
}

function openHistory(): void {
  const history = { screen: "mutation", initial: false } as const;
  navigate("main", { screen: "home", params: { screen: "wallet", initial: false, params: history } });
}

const doubt = (history: string) =>
  `Belum ada jawaban. Transaksi mungkin sudah berhasil: periksa ${history} sebelum mengulanginya.`;

/** Without a reply only the history can tell whether the money has moved: that of the savings, or another one. */
export function onUnknownPayment(showHistory = openHistory): void {
  showFailure(doubt("mutasi ini"));
  showHistory();
}

/** Tells at the end whether the payer has stayed where the payment was made. */
function watchPlace(callback?: PaymentCallback): () => boolean {
  const routeNow = () => navigationRef.current?.getCurrentRoute()?.key;
  const place = routeNow();
  let stays = true;
  const forget = navigationRef.addListener("state", () => {
    stays &&= routeNow() === place;
  });
  return () => {
    forget();
    return stays && callback?.isOpen?.() !== false;
  };
}

/**
 * Sends a request that carries the PIN, once, and lets the pad or the payment sheet know how it ended. Nothing is sent a
 * second time unless the payer says so. Whoever has gone on meanwhile stays where they are, and reads how which payment
 * ended.
 */
export async function pay<Data>(
  call: Call<Data>,
  { unknown = onUnknownPayment, history = "Mutasi Tabungan", refreshes = [], ...options }: PayOptions<Data>,
  callback?: PaymentCallback,
): Promise<void> {
  const { name, about, movesMoney = true, done, show } = options;
  // What was refused before is no answer to this one.
  toasts.hide();
  const isThere = watchPlace(callback);
  const send = (payment: Call<Data>) => sendPayment(payment, name ?? "Transaksi", about);
  const sent = await sendOnce(call, [...MONEY_READS, ...refreshes], movesMoney ? send : undefined);
  const outcome: Ended = sent ?? { end: "refused", message: "Transaksi sebelumnya masih diproses." };
  const there = isThere();
  const named = (text: string) => (there ? text : `${text}\n${name}`);
  // The pad hears of it first: it closes whatever its caller makes of the data.
  callback?.onSettled(outcome);
  if (outcome.end === "done") done?.(sent?.data as Data);
  // What they held before the payment would invite a second one.
  if (outcome.end === "unknown" && movesMoney) forgetMoney();
  if (!there && !name) return;
  if (outcome.end === "refused") showFailureSoon(named(outcome.message || "Permintaan ditolak."));
  if (outcome.end === "unknown") {
    if (there) unknown();
    else showFailure(named(doubt(history)));
  }
  if (outcome.end === "done") {
    if (there) show?.(sent?.data as Data);
    else showToast(named("Transaksi Berhasil!"), { colorVariant: "success" });
  }
}
