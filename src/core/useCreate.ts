import { useRef } from "react";
import { showFailureSoon } from "./messages";
import { type MutationOptions, useMutation, type Variables } from "./mutations";
import { refresh, useQuery } from "./queries";
import { load, pageOf, type ServiceError } from "./reads";
import { type Answer, type Call, exchange, userNow } from "./request";

type EntryOf<Held> = Held extends (infer Row)[] ? Row : Held extends { items: (infer Row)[] } ? Row : Held;

interface CreateOptions<Data, V, Held, Entry> extends MutationOptions<Data, V> {
  /** The read in which the new entry shows; it is refreshed by itself. */
  held: Call<Held>;
  /** The entries in a reply that calls its list by a name of its own. */
  rows?: (held: Held) => Entry[] | undefined;
  /** Finds what was sent among the entries that weren't there before. A reply that is no list is one entry. */
  find: (entries: Entry[], sent: V) => Data | undefined;
  /** For what can be asked for again, as after a refusal: the entry that changes then, in place of a new one. */
  changing?: (held: Held) => Entry | undefined;
  /** For entries that can be changed: brings the found one up to what has been typed since, if anything was. */
  amend?: (entry: Data, sent: V) => Call<Data> | undefined;
  /** For what can't be changed: takes back what was made, so that what has been typed since can be sent instead. */
  withdraw?: (entry: Data) => Call;
  /** `find` takes no older entry for the new one: nothing is read beforehand. */
  certain?: boolean;
  /** Tells entries apart that are sent side by side. */
  apart?: (sent: V) => string;
}

interface Open<V, Held> {
  /** How many are without an answer. */
  attempts: number;
  /** What was sent in them. */
  sent: V[];
  /** What was held before the first of them, unless that couldn't be read. */
  before?: { held?: Held };
}

/** Entries of some lists have no id. */
const identity = (entry: unknown) => (entry as { id?: unknown }).id ?? JSON.stringify(entry);

const isOne = (held: unknown) => typeof held === "object" && held && !Array.isArray(held) && !("items" in held);

/** What the service holds now. It may refuse to show what it doesn't have. */
async function heldNow<Held>(held: Call<Held>): Promise<{ held?: Held }> {
  return load(held, false).then(
    ({ data }) => ({ held: data }),
    (error: ServiceError) => {
      if (error.refused) return {};
      throw error;
    },
  );
}

/** What the service holds now and didn't before. */
async function newEntries<Held, Entry>(
  held: Call<Held>,
  before: Held | undefined,
  { changing, rows }: Pick<CreateOptions<unknown, unknown, Held, Entry>, "changing" | "rows">,
): Promise<Entry[]> {
  const { held: data } = await heldNow(held);
  if (!rows && isOne(data)) return [data as Entry];
  if (changing) {
    const entry = data && changing(data);
    return entry ? [entry] : [];
  }
  const entriesOf = (held?: Held) => pageOf<Entry>(rows && held ? rows(held) : held).items;
  const known = new Set(entriesOf(before).map(identity));
  return entriesOf(data).filter((entry) => !known.has(identity(entry)));
}

/** Nobody knows yet. */
const unknown = (error_message = ""): Answer<never> => ({
  envelope: { status: "error", error_message },
  own: false,
  told: true,
});

const made = <Data>(data: Data): Answer<Data> => ({ envelope: { status: "success", data }, own: true, told: true });

/**
 * Sends a new entry so that it is made once: after an attempt without an answer, the next one first reads what the
 * service holds. If the entry is there, that counts as success.
 */
export function useCreate<Data, Held, V extends Variables = Variables, Entry = EntryOf<Held>>({
  held,
  rows,
  find,
  amend,
  withdraw,
  changing,
  apart,
  certain,
  ...options
}: Call<Data> & CreateOptions<Data, V, Held, Entry>) {
  const { data: known } = useQuery({
    ...held,
    enabled: !certain,
    showError: false,
    staleTime: Number.POSITIVE_INFINITY,
  });
  const sendings = useRef<Record<string, Open<V, Held>>>({}).current;

  const sendAgain = async (call: Call<Data>, errorToast: boolean, sent: V, open: Open<V, Held>) => {
    const asker = userNow();
    const entries = await newEntries(held, open.before?.held, { changing, rows }).catch(
      ({ message }: ServiceError) => message,
    );
    if (userNow() !== asker) return unknown();
    if (typeof entries === "string") {
      if (errorToast) showFailureSoon(entries);
      return unknown(entries);
    }
    const entry = find(entries, sent);
    const change = entry && amend?.(entry, sent);
    const outdated = open.sent.filter(({ body }) => JSON.stringify(body) !== JSON.stringify(sent.body));
    const former = change ? undefined : outdated.map((one) => entry ?? find(entries, one)).find(Boolean);
    const removal = former && withdraw?.(former);
    if (entry && !change && !removal) return made(entry);
    // What may be an older entry isn't changed for the new one.
    const isNew = open.before || changing;
    if (isNew && removal) {
      const answer = await exchange(removal as Call<Data>, errorToast);
      if (userNow() !== asker) return unknown();
      // Beside the old one a new one would be the second.
      if (answer.envelope.status !== "success") return answer;
      open.sent = [];
    }
    return exchange(isNew && change ? change : call, errorToast);
  };

  return useMutation<Data, V>(options, async (call, errorToast, sent) => {
    const name = apart?.(sent) ?? "";
    const open = sendings[name] ?? { attempts: 0, sent: [] };
    sendings[name] = open;
    const again = open.attempts > 0;
    if (!again) {
      const asker = userNow();
      open.before = known === undefined && !certain ? await heldNow(held).catch(() => undefined) : { held: known };
      if (userNow() !== asker) return unknown();
    }
    const answer = await (again ? sendAgain(call, errorToast, sent, open) : exchange(call, errorToast));
    const done = answer.envelope.status === "success";
    if (again && done) open.attempts--;
    if (!again && !answer.own) open.attempts++;
    open.sent = done ? [] : answer.own ? open.sent : [...open.sent, sent];
    if (done || !answer.own) refresh(held.name);
    return answer;
  });
}
