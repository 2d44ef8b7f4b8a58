import { useState } from "react";
import { isChosen, toggle } from "../helpers/choice";

/**
 * Rows of a list of which all are chosen until the user leaves some out. A reload changes nothing of that: what was left
 * out stays out, and only what is new is chosen by itself.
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
