import { useMutation, type Variables } from "../../../core/mutations";
import { queryClient, refresh } from "../../../core/queries";
import { pageOf, type Reply, useKey } from "../../../core/reads";
import type { Call } from "../../../core/request";
import { useCreate } from "../../../core/useCreate";
import { useThere } from "../../../core/useThere";
import type { Draft } from "./useFilling";

interface Saving<Row, Held> {
  call: Call<Row>;
  /** The list in which it shows. The form waits until it was read: else an older row would pass for a new one. */
  held: Call<Held>;
  /** Of the row that the form changes; none for a new one. */
  id?: number;
  /** The new row that the form holds. What an earlier attempt has made is changed only until it shows in the list. */
  draft?: Draft;
  /** A late answer may find the form gone, or filled with another row: then it no longer shows what was saved. */
  onSaved: (isNew: boolean, isShown: boolean) => void;
}

interface Change extends Variables {
  id: number;
}

interface Sent extends Variables {
  draft?: Draft;
}

/** Saves a new row, or a change of one that has an id. Nobody but the user adds rows to the list meanwhile. */
export function useSaving<Row, Held>({ call, held, id, draft, onSaved }: Saving<Row, Held>) {
  const there = useThere();
  const key = useKey("one", held, undefined);
  /** What follows from the list doesn't wait until it has loaded again. */
  const add = (row: Row) => {
    const added = (row as { id?: unknown } | undefined)?.id;
    if (added === undefined) return;
    queryClient.setQueryData<Reply<unknown>>(key, (list) => {
      const others = pageOf<{ id?: unknown }>(list?.data).items.filter((other) => other.id !== added);
      return list && { data: [row, ...others] };
    });
  };
  const change = (id: unknown, body?: object): Call<Row> => ({ ...call, method: "patch", body: { ...body, id } });
  const [create, creating] = useCreate<Row, Held, Sent>({
    ...call,
    held,
    find: ([row]) => row as Row | undefined,
    amend: (row, { body }) => change((row as { id?: unknown }).id, body),
    apart: (sent) => String(sent.draft?.after),
    onSuccess: (row, sent) => {
      add(row);
      onSaved(true, there.current && id === undefined && sent.draft === draft);
    },
  });
  const [mend, mending] = useMutation<Row, Change>({
    ...call,
    method: "patch",
    onSuccess: (_, sent) => onSaved(false, there.current && sent.id === id),
    onSettled: () => refresh(held.name),
  });
  const save = (body: object) => (id ? mend({ id, body: { ...body, id } }) : create({ body, draft }));
  return [save, creating.isLoading || mending.isLoading] as const;
}
