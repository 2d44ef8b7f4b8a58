import { useEffect, useState } from "react";

/** What a form holds, from when it is filled or emptied until it is again. */
export interface Draft {
  number: number;
  /** Of no stored row. */
  isNew: boolean;
  /** It was opened again, and stands there as it was left. */
  isKept: boolean;
}

interface Filling<Row> {
  /** The row that the form is open for; nothing while it is closed. */
  editing?: Row | "new";
  fill: (row: Row) => void;
  empty: () => void;
  /** Whether what was typed for a new row waits for the next opening. */
  keeps: boolean;
}

/** Fills a form when it opens. What was typed for a new row may stay until that is stored, but nothing of a stored row does. */
export function useFilling<Row>({ editing, fill, empty, keeps }: Filling<Row>): Draft {
  const [draft, setDraft] = useState<Draft>({ number: 0, isNew: false, isKept: false });
  // biome-ignore lint/correctness/useExhaustiveDependencies: the form is filled once, when it opens
  useEffect(() => {
    if (!editing) return;
    const isNew = editing === "new";
    if (isNew && draft.isNew && keeps) return setDraft({ ...draft, isKept: true });
    if (isNew) empty();
    else fill(editing);
    setDraft({ number: draft.number + 1, isNew, isKept: false });
  }, [editing]);
  return draft;
}
