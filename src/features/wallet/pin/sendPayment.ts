import { keepDraft, readDrafts, removeDrafts } from "../../../core/drafts";
import { type Call, exchange, newKey, type Outcome, userNow } from "../../../core/request";
import { askToRepeat } from "./RepeatQuestion";

/** A payment whose outcome nobody knows yet. It is kept without the PIN. */
interface OpenPayment {
  call: Call;
  key: string;
  name: string;
  at: number;
  /** The same, made before this one, and still without an answer, too. */
  former?: OpenPayment;
}

const HOUR = 60 * 60_000;

/** By these no payer tells a payment from another: the PIN, notes, and codes that a new try may get anew. */
const UNREAD = ["pin", "trx", "anonymous", "trx_code", "ext_code", "saving_name_code"];

/** Bills are the same in whichever order they were chosen. */
const sorted = (value: unknown) =>
  Array.isArray(value) && value.every((one) => typeof one !== "object") ? [...value].sort() : value;

/** The same for payments that read the same, by way, recipient and amount. */
const wordsOf = ({ url, body }: Call, about: unknown) =>
  JSON.stringify({ url, about, body }, (field, value) => (UNREAD.includes(field) ? undefined : sorted(value)));

const withPin = <Data>(call: Call<Data>, pin: string): Call<Data> => ({ ...call, body: { ...call.body, pin } });

/**
 * Sends a payment. While the service may still be at work on the same one, the payer says first whether this is another:
 * the former, repeated as it was, is made only once.
 */
export async function sendPayment<Data>(call: Call<Data>, name: string, about?: unknown): Promise<Outcome<Data>> {
  const payer = userNow();
  const words = wordsOf(call, about);
  const kept: OpenPayment | undefined = (await readDrafts([words]))?.[words];
  const former = kept && Date.now() - kept.at < HOUR ? kept : undefined;
  const { answer, close } = former ? await askToRepeat(former) : { answer: "another" };
  if (!answer || userNow() !== payer) return { end: "left", message: "" };

  const { pin } = call.body as { pin: string };
  const payment = former && answer === "again" ? former : { call: withPin(call, ""), key: newKey(), name, former };
  await keepDraft(words, { ...payment, at: Date.now() });
  const sent = await exchange({ ...withPin(payment.call as Call<Data>, pin), movesMoney: true }, payment.key);
  close?.();
  // After a 409 the service is still at work on it, and who has gone meanwhile doesn't hear of the end. A lost session
  // settles nothing that was sent before.
  const isOpen =
    sent.end === "unknown" || sent.httpStatus === 409 || (sent.end === "left" && (!!former || !sent.replied));
  if (!isOpen && payment.former) keepDraft(words, payment.former);
  else if (!isOpen) removeDrafts([words], payer);
  return sent;
}
