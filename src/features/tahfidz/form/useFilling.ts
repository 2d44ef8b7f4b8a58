import { useEffect, useState } from "react";
import { useDated } from "../../../core/today";

/** What a form holds at a time. A new draft, with a new number, begins whenever the form is filled or emptied. */
export interface Draft {
  number: number;
  /** Whether the form makes a new row. */
  isNew: boolean;
  /** Whether the user has closed the form and opened it again, and found what they had typed before. */
  isKept: boolean;
}

interface Filling<Row> {
  /** The row that the open form changes, or "new". Undefined while the form is closed. */
  editing?: Row | "new";
  fill: (row: Row) => void;
  empty: () => void;
  isChanged: boolean;
  /** Whether what was typed for a new row is still there when the user closes the form and opens it again. */
  keeps?: boolean;
}

/**
 * Fills a form when it opens. A form for a new row is also emptied on a new day, unless the user has typed something,
 * so that it has the new date. What was typed for a new row can stay when the form is closed (`keeps`), changes of a
 * stored row can't.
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
