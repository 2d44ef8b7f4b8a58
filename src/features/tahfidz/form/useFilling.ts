import { useEffect, useRef } from "react";

interface Filling<Row> {
  /** The row that the form is open for; nothing while it is closed. */
  editing?: Row | "new";
  fill: (row: Row) => void;
  empty: () => void;
  /** What was typed for a new row goes, too, when the next one is begun. */
  forgets?: boolean;
}

/** Fills a form when it opens. What was typed for a new row stays for the next one, but nothing of a stored row does. */
export function useFilling<Row>({ editing, fill, empty, forgets }: Filling<Row>): void {
  const hasRow = useRef(false);
  // biome-ignore lint/correctness/useExhaustiveDependencies: the form is filled once, when it opens
  useEffect(() => {
    if (!editing) return;
    if (editing !== "new") fill(editing);
    else if (hasRow.current || forgets) empty();
    hasRow.current = editing !== "new";
  }, [editing]);
}
