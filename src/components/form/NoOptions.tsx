import type { ReactNode } from "react";
import { Spinner } from "../look/Spinner";
import { Loaded, type Read } from "../page/Loaded";

interface NoOptionsProps {
  /** What has loaded the options, if a service sends them. */
  read?: Read;
  /** Says that there are no options. */
  children: ReactNode;
}

/** Stands in an empty list of options. While they load, or if that fails, it says so, and not that there are none. */
export function NoOptions({ read, children }: NoOptionsProps) {
  if (read?.isFetching) return <Spinner small />;
  // The service may have no record with options in it.
  if (!read || read.data === null) return children;
  return <Loaded read={read}>{() => children}</Loaded>;
}
