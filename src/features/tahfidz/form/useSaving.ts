import { useMutation } from "../../../core/mutations";
import type { Call } from "../../../core/request";
import { useCreate } from "../../../core/useCreate";

interface Saving<Row, Held> {
  call: Call<Row>;
  /** The list in which it shows. */
  held: Call<Held>;
  onSaved: (isNew: boolean) => void;
}

/** Saves a new row, or a change of one that has an id. Nobody but the user adds rows to the list meanwhile. */
export function useSaving<Row, Held>({ call, held, onSaved }: Saving<Row, Held>) {
  const change = (id: unknown, body?: object): Call<Row> => ({ ...call, method: "patch", body: { ...body, id } });
  const [create, creating] = useCreate<Row, Held>({
    ...call,
    held,
    find: ([row]) => row as Row | undefined,
    amend: (row, { body }) => change((row as { id?: unknown }).id, body),
    onSuccess: () => onSaved(true),
  });
  const [mend, mending] = useMutation<Row>({ ...call, method: "patch", onSuccess: () => onSaved(false) });
  const save = (body: object, id?: number) => (id ? mend({ body: { ...body, id } }) : create({ body }));
  return [save, creating.isLoading || mending.isLoading] as const;
}
