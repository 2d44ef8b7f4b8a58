import { type ReactNode, useState } from "react";
import { Loaded } from "../../../components/page/Loaded";
import type { ReadState } from "../../../core/useReads";

interface ApplicationGateProps<Data> {
  read: ReadState<Data>;
  /** Called with undefined if the user hasn't applied yet. */
  children: (reply?: NonNullable<Data>) => ReactNode;
}

/**
 * Shows `children`, the page to apply for a role, only once it is known whether the user has applied already. If they
 * haven't, the service sends an empty reply or refuses. If no reply comes, the user can try again. The page then stays,
 * also while the read loads anew or fails.
 */
export function ApplicationGate<Data>({ read, children }: ApplicationGateProps<Data>) {
  const { data, isLoading, error } = read;
  const [isOpen, setOpen] = useState(false);
  const hasNotApplied = !data && !isLoading && (!error || error.refused);
  if (hasNotApplied && !isOpen) setOpen(true);
  return data || hasNotApplied || isOpen ? children(data ?? undefined) : <Loaded read={read}>{() => null}</Loaded>;
}
