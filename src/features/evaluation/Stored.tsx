import { type ReactNode, useRef } from "react";
import { Loaded } from "../../components/page/Loaded";
import { useQuery } from "../../core/queries";
import type { Call } from "../../core/request";
import { recordOf } from "../../helpers/rows";

interface StoredProps<Held extends object> {
  read: Call<Held | null>;
  /** Gets nothing where there is no record yet. */
  children: (held: Held | undefined) => ReactNode;
}

/**
 * A form about what the service may hold already. It begins once that is known, also when an earlier visit has read it, and
 * stays: a form that fills its fields with their first values never loses what is typed to a later reply.
 */
export function Stored<Held extends object>({ read: call, children }: StoredProps<Held>) {
  const read = useQuery({ ...call, showError: false });
  const known = useRef(false);
  // The service's own refusal means that there is none.
  if (!read.isFetching && (!read.error || read.error.refused)) known.current = true;
  if (known.current) return children(recordOf(read.data));
  return <Loaded read={{ ...read, data: undefined, error: read.isFetching ? null : read.error }}>{() => null}</Loaded>;
}
