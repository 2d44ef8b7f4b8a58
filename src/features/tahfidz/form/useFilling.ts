import { useEffect, useRef, useState } from "react";

/** What a form holds, from when it is filled or emptied until it is again. */
export interface Draft {
  /** After which row a new one was begun, or when a stored one was opened. */
  about: string;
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
export function useFilling<Row extends { id: number }>({ editing, stored, fill, empty, forgets }: Filling<Row>): Draft {
  const newest = useRef(0);
  newest.current = Math.max(newest.current, ...stored.map(({ id }) => id));
  const next = `after ${newest.current}`;
  const [draft, setDraft] = useState<Draft>({ about: next });
  // biome-ignore lint/correctness/useExhaustiveDependencies: the form is filled once, when it opens
  useEffect(() => {
    // A row may have been stored although no answer came.
    if (!editing || (editing === "new" && !forgets && draft.about === next)) return;
    if (editing === "new") empty();
    else fill(editing);
    setDraft({ about: editing === "new" ? next : `opened ${Date.now()}` });
  }, [editing]);
  return draft;
}
