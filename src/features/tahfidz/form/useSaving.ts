import type { Variables } from "../../../core/mutations";
import { queryClient } from "../../../core/queries";
import { pageOf, type Reply, useKey } from "../../../core/reads";
import type { Call } from "../../../core/request";
import { useCreate } from "../../../core/useCreate";
import { useThere } from "../../../core/useThere";
import type { Draft } from "./useFilling";

interface Saving<Row, Held> {
  call: Call<Row>;
  /** The list in which it shows. */
  held: Call<Held>;
  /** The row that the form changes; without one it makes a new one. */
  stored?: Row;
  /** Of a form that holds one row after the other. */
  draft?: Draft;
  /** What the form holds right now. */
  body: object;
  /** A late answer may find the form gone, or with other words in it: then it no longer shows what was saved. */
  onSaved: (row: Row, isNew: boolean, isShown: boolean) => void;
}

interface Sent extends Variables {
  draft?: number;
  isNew: boolean;
}

/** Saves a new row, or a change of a stored one. */
export function useSaving<Row extends { id: number }, Held>({
  call,
  held,
  stored,
  draft,
  body,
  onSaved,
}: Saving<Row, Held>) {
  const there = useThere();
  const key = useKey("one", held, undefined);
  /** What follows from the list doesn't wait until it has loaded again. */
  const add = (row: Row) =>
    queryClient.setQueryData<Reply<unknown>>(
      key,
      (list) => list && { data: [row, ...pageOf<Row>(list.data).items.filter(({ id }) => id !== row.id)] },
    );
  const [send, { isLoading }] = useCreate<Row, Sent>({
    ...call,
    refreshes: [held.name],
    stored,
    // What was typed over the words of a former try may be the next row.
    amend: draft?.isKept ? undefined : ({ id }, { body }) => ({ ...call, method: "patch", body: { ...body, id } }),
    apart: (sent) => String(sent.draft),
    onSuccess: (row, sent) => {
      if (sent.isNew && row.id) add(row);
      const isShown =
        there.current && sent.draft === draft?.number && JSON.stringify(sent.body) === JSON.stringify(body);
      onSaved(row, sent.isNew, isShown);
    },
  });
  return [() => send({ body, draft: draft?.number, isNew: !stored }), isLoading] as const;
}
