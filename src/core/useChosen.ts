import { useState } from "react";
import { isChosen, toggle } from "../helpers/choice";

/**
 * Which rows of a list are chosen: all of them, until the user leaves some out. When the list loads anew, the rows that
 * the user has left out stay left out, and new rows are chosen by themselves.
 */
export function useChosen<Row extends { id?: unknown }>(rows: Row[]) {
  const [choice, setChoice] = useState<{ picked: Row[]; among: Row[] }>();
  const chosen = choice
    ? [
        ...choice.picked.flatMap((row) => rows.filter((other) => isChosen([row], other))),
        ...rows.filter((row) => !isChosen(choice.among, row)),
      ]
    : rows;
  const pick = (picked: Row[]) => setChoice({ picked, among: rows });
  return {
    chosen,
    choose: (row: Row) => pick(toggle(chosen, row)),
    chooseNone: () => pick([]),
    chooseAll: () => setChoice(undefined),
  };
}
