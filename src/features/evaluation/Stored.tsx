import { type ReactNode, useRef } from "react";
import { Loaded } from "../../components/page/Loaded";
import { useQuery } from "../../core/queries";
import type { Call } from "../../core/request";
import { readNow } from "../../core/useMerge";
import { recordOf } from "../../helpers/rows";

interface StoredProps<Data extends object> {
  /** If the call isn't `optional`, the form needs the record: after a refusal the user can only try again. */
  read: Call<Data | null>;
  /** Gets undefined if there is no record yet. */
  children: (stored: Data | undefined) => ReactNode;
}

/**
 * For a form about a record that may exist already. The form shows once that is known. After that it stays, also while
 * the record loads again, so that nothing is lost that the user has typed.
 */
export function Stored<Data extends object>({ read: call, children }: StoredProps<Data>) {
  const read = useQuery(call);
  const known = useRef<{ record?: Data }>(undefined);
  // A record that has shown stays, also if the service refuses to send it again.
  if (!read.isFetching && !read.error) known.current = { record: recordOf(read.data) ?? known.current?.record };
  if (known.current) return children(known.current.record);
  return <Loaded read={{ ...read, data: undefined, error: read.isFetching ? null : read.error }}>{() => null}</Loaded>;
}

/**
 * Reads the record anew, before the form saves it. `shown` is the record that the form has shown. If the service no
 * longer finds that record, the read fails: otherwise the form would make a second one.
 */
export const storedNow = async <Data extends object>(call: Call<Data | null>, shown?: Data) =>
  recordOf(await readNow(shown ? { ...call, optional: false } : call));
