import { useEffect, useState } from "react";
import { useDated } from "../../../core/today";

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
  isChanged: boolean;
  /** Whether what was typed for a new row waits for the next opening. */
  keeps?: boolean;
}

/**
 * Fills a form when it opens, and one for a new row that nobody has touched with each new day. What was typed for a new row
 * may stay until that is stored, but nothing of a stored row does.
 */
export function useFilling<Row>({ editing, fill, empty, isChanged, keeps = true }: Filling<Row>): Draft {
  const [draft, setDraft] = useState<Draft>({ number: 0, isNew: false, isKept: false });
  const isNew = editing === "new";
  const begin = () => {
    if (isNew) empty();
    else if (editing) fill(editing);
    setDraft({ number: draft.number + 1, isNew, isKept: false });
  };
  // biome-ignore lint/correctness/useExhaustiveDependencies: the form is filled once, when it opens
  useEffect(() => {
    if (isNew && draft.isNew && keeps && isChanged) setDraft({ ...draft, isKept: true });
    else if (editing) begin();
  }, [editing]);
  useDated(!isNew || isChanged, begin);
  return draft;
}
