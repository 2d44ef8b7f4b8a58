import { useMemo, useRef, useState } from "react";
import type { AttendanceRow, Mark } from "../../evaluation";
import { combine, noMarks } from "./marks";

/**
 * Marks that show over the loaded rows: those that the user has agreed to save (`agreed`), and over them those that the
 * user is still asked about (`open`).
 */
export function useMarkLayers() {
  const [shown, show] = useState({ agreed: noMarks, open: noMarks });
  /** The same as `shown`, but with each change at once, and not only after the next render. */
  const layers = useRef({ ...shown }).current;

  /** Replaces a pupil's mark in a layer. Without a mark, the pupil's old mark is removed. */
  const put = (layer: keyof typeof layers, id: AttendanceRow["id"], mark?: Mark) => {
    const next = new Map(layers[layer]);
    if (mark) next.set(id, mark);
    else next.delete(id);
    layers[layer] = next;
    show({ ...layers });
  };
  return { layers, put, marks: useMemo(() => combine(shown.agreed, shown.open), [shown]) };
}
