import { useRef } from "react";
import { showFailureSoon } from "./messages";
import { type MutationOptions, useMutation, type Variables } from "./mutations";
import { refresh, useQuery } from "./queries";
import { load, pageOf, type ServiceError } from "./reads";
import { type Answer, type Call, exchange, userNow } from "./request";

type EntryOf<Held> = Held extends (infer Row)[] ? Row : Held extends { items: (infer Row)[] } ? Row : Held;

interface CreateOptions<Data, V, Held> extends MutationOptions<Data, V> {
  /** The read in which the new entry shows; it is refreshed by itself. */
  held: Call<Held>;
  /** Finds what was sent among the entries that weren't there before. A reply that is no list is one entry. */
  find: (entries: EntryOf<Held>[], sent: V) => Data | undefined;
  /** For entries that can be changed: brings the found one up to what has been typed since. */
  amend?: (entry: Data, sent: V) => Call<Data>;
}

const isOne = (held: unknown) => typeof held === "object" && held && !Array.isArray(held) && !("items" in held);

/** What the service holds now and didn't before. It may refuse to show what it doesn't have. */
async function newEntries<Held>(held: Call<Held>, before?: Held): Promise<EntryOf<Held>[]> {
  const { data } = await load(held, false).catch((error: ServiceError) => {
    if (error.refused) return { data: undefined };
    throw error;
  });
  if (isOne(data)) return [data as EntryOf<Held>];
  const known = new Set(pageOf<{ id?: unknown }>(before).items.map(({ id }) => id));
  return pageOf<{ id?: unknown }>(data).items.filter(({ id }) => !known.has(id)) as EntryOf<Held>[];
}

/** Nobody knows yet. */
const unknown = (error_message = ""): Answer<never> => ({
  envelope: { status: "error", error_message },
  own: false,
  told: true,
});

/**
 * Sends a new entry so that it is made once: after an attempt without an answer, the next one first reads what the
 * service holds. If the entry is there, that counts as success.
 */
export function useCreate<Data, Held, V extends Variables = Variables>({
  held,
  find,
  amend,
  ...options
}: Call<Data> & CreateOptions<Data, V, Held>) {
  const { data: known } = useQuery({ ...held, showError: false, staleTime: Number.POSITIVE_INFINITY });
  /** How many attempts are without an answer, and what was held before the first of them. */
  const open = useRef({ attempts: 0, before: known }).current;

  const sendAgain = async (call: Call<Data>, errorToast: boolean, sent: V): Promise<Answer<Data>> => {
    const asker = userNow();
    const entries = await newEntries(held, open.before).catch(({ message }: ServiceError) => message);
    if (userNow() !== asker) return unknown();
    if (typeof entries === "string") {
      if (errorToast) showFailureSoon(entries);
      return unknown(entries);
    }
    const entry = find(entries, sent);
    if (entry && !amend) return { envelope: { status: "success", data: entry }, own: true, told: true };
    return exchange(entry && amend ? amend(entry, sent) : call, errorToast);
  };

  return useMutation<Data, V>(options, async (call, errorToast, sent) => {
    const again = open.attempts > 0;
    if (!again) open.before = known;
    const answer = await (again ? sendAgain : exchange<Data>)(call, errorToast, sent);
    const done = answer.envelope.status === "success";
    if (again && done) open.attempts--;
    if (!again && !answer.own) open.attempts++;
    if (done || !answer.own) refresh(held.name);
    return answer;
  });
}
