import { newTurns } from "../../../core/useTurns";
import { dayOf } from "../../../helpers/dates";
import type { AttendanceRow } from "../../evaluation";

const newLine = () => ({ inTurn: newTurns(), answered: 0, rows: [] as AttendanceRow[], until: 0 });
const lines: Record<string, ReturnType<typeof newLine>> = {};

/**
 * A meeting's marks go out one after another, whichever screen they come from. Its line counts those that were answered, and
 * knows the rows as they were last read, with what was marked since, and until when they serve.
 */
export function markLine(list: string, day?: Date | string) {
  const meeting = `${list} ${dayOf(day)}`;
  lines[meeting] ??= newLine();
  return lines[meeting];
}
