import { useEffect, useRef, useState } from "react";

/** One new row, from when its form is empty until the next one's is. */
export interface Draft {
  /** The newest row that was stored then. */
  after: number;
}

interface Filling<Row> {
  /** The row that the form is open for; nothing while it is closed. */
  editing?: Row | "new";
  stored: { id: number }[];
  fill: (row: Row) => void;
  empty: () => void;
  /** What was typed for a new row goes, too, when the next one is begun. */
  forgets?: boolean;
}

/** Fills a form when it opens. What was typed for a new row stays until that is stored, but nothing of a stored row does. */
export function useFilling<Row>({ editing, stored, fill, empty, forgets }: Filling<Row>): Draft {
  const newest = Math.max(0, ...stored.map(({ id }) => id));
  const [draft, setDraft] = useState<Draft>({ after: newest });
  const hasRow = useRef(false);
  // biome-ignore lint/correctness/useExhaustiveDependencies: the form is filled once, when it opens
  useEffect(() => {
    if (!editing) return;
    if (editing !== "new") fill(editing);
    // A row may have been stored although no answer came.
    else if (hasRow.current || forgets || newest > draft.after) {
      empty();
      setDraft({ after: newest });
    }
    hasRow.current = editing !== "new";
  }, [editing]);
  return draft;
}
