import { type ReactNode, useState } from "react";
import { Loaded } from "../../../components/page/Loaded";
import type { ReadState } from "../../../core/useReads";

interface ApplicationGateProps<Data> {
  /** What the service holds of the user's application. */
  read: ReadState<Data>;
  /** Gets nothing for somebody who hasn't applied. */
  children: (held?: NonNullable<Data>) => ReactNode;
}

/**
 * Shows nothing to fill in while it isn't known whether the user has applied already. That they haven't may come as an empty
 * answer or as the service's refusal; without an answer there is another try. Later reads never take a form away.
 */
export function ApplicationGate<Data>({ read, children }: ApplicationGateProps<Data>) {
  const { data, isLoading, error } = read;
  const [isFirst, setFirst] = useState(false);
  const none = !data && !isLoading && (!error || error.refused);
  if (none && !isFirst) setFirst(true);
  return data || none || isFirst ? children(data ?? undefined) : <Loaded read={read}>{() => null}</Loaded>;
}
