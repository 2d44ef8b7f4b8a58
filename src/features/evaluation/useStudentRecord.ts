import { useNavigation } from "@react-navigation/native";
import { useRef } from "react";
import { showToast } from "../../core/messages";
import { type MutationOptions, useMutation, type Variables } from "../../core/mutations";
import { refresh } from "../../core/queries";
import type { Call } from "../../core/request";
import { useCreate } from "../../core/useCreate";
import { useUnsaved } from "../../core/useUnsaved";

/** What happened to a record. */
export type Deed = "create" | "update" | "remove";

interface StudentRecord<Values, Entry, Held> {
  /** The read in which a new record shows. */
  held: Call<Held>;
  /** The one that is there already: it changes, and no other is made. */
  stored?: Entry;
  create: (values: Values) => Call<Entry>;
  update: (stored: Entry, values: Values) => Call<unknown>;
  /** Also takes back a new one that turned out to be about something else, such as another month. */
  remove?: (stored: Entry) => Call<unknown>;
  /** The new record among all that `held` has and hadn't before; it is looked for after a create without an answer. */
  find: (entries: EntryOf<Held>[], values: Values) => Entry | undefined;
  /** Tells records apart of which one screen makes several. */
  apart?: (values: Values) => string;
  /** Whether a success has to bring the record along. */
  needsData?: boolean;
  /** Whoever leaves the screen now is asked first: much was typed that isn't kept. */
  isUnsaved?: boolean;
  /** Names of the other reads that change with it. */
  refreshes?: string[];
  /** Told once it is kept, before the screen closes; what it returns is said to the user. */
  done?: (deed: Deed, entry: Entry | undefined, values?: Values) => string | undefined;
}
type EntryOf<Held> = Parameters<Parameters<typeof useCreate<unknown, Held>>[0]["find"]>[0][number];

interface Sent<Values> extends Variables {
  deed: Deed;
  values?: Values;
}

/** The path and method come with each request. */
const reports = { name: "student_record", endpoint: "endpointReports", url: "" } as const;

/** For a screen that closes with what is written on it. */
export function useKept(isUnsaved = false) {
  const navigation = useNavigation();
  const withoutAsking = useUnsaved(isUnsaved);
  const now = useRef({ sending: false, closed: false }).current;
  return {
    /** Once a record is kept: says so, and closes the screen. */
    kept: (said: string | undefined) => {
      now.closed = true;
      if (said) showToast(said);
      if (navigation.isFocused()) withoutAsking(navigation.goBack);
    },
    /** One change at a time, and none while the screen slides away: a last tap still reaches it. */
    alone: async (send: () => Promise<unknown>) => {
      if (now.sending || now.closed) return;
      now.sending = true;
      await send();
      now.sending = false;
    },
  };
}

/** Keeps a teacher's word on a student: made once, changed when it is there; then the screen closes. */
export function useStudentRecord<Values, Entry, Held>(record: StudentRecord<Values, Entry, Held>) {
  const { held, stored, create, update, remove, find, apart, needsData, isUnsaved, refreshes = [], done } = record;
  const { kept, alone } = useKept(isUnsaved);
  const found = useRef<Entry>(undefined);
  /** All that was sent to make it. */
  const tried = useRef(new Set<string>()).current;
  const told: MutationOptions<unknown, Sent<Values>> = {
    onSuccess: (entry, { deed, values }) => kept(done?.(deed, (entry ?? found.current) as Entry | undefined, values)),
    // A change without an answer may have been made, too.
    onSettled: () => refresh(held.name, ...refreshes),
  };
  const [make, making] = useCreate<Entry, Held, Sent<Values>>({
    ...reports,
    needsData,
    held,
    find: (entries, { values }) => {
      found.current = find(entries, values as Values);
      return found.current;
    },
    apart: ({ values }) => apart?.(values as Values) ?? "",
    amend: (entry, { values }) =>
      tried.size > 1 ? ({ ...update(entry, values as Values), needsData } as Call<Entry>) : undefined,
    withdraw: remove,
    ...told,
  });
  const [change, changing] = useMutation<unknown, Sent<Values>>({ ...reports, needsData, ...told });

  const send = (go: typeof change, { url, method, body }: Call, sent: Omit<Sent<Values>, keyof Variables>) =>
    alone(() => go({ addOnUrl: url, method, body, ...sent }));
  const add = (values: Values) => {
    const call = create(values);
    tried.add(JSON.stringify(call.body));
    return send(make, call, { deed: "create", values });
  };
  return {
    isLoading: making.isLoading || changing.isLoading,
    save: (values: Values) => (stored ? send(change, update(stored, values), { deed: "update", values }) : add(values)),
    remove: () => stored && remove && send(change, remove(stored), { deed: "remove" }),
  };
}
