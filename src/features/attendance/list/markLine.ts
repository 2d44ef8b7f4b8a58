import { newTurns } from "../../../core/useTurns";
import type { AttendanceRow } from "../../evaluation";

const newLine = () => ({ inTurn: newTurns(), answered: 0, rows: [] as AttendanceRow[], readAt: 0 });
const lines: Record<string, ReturnType<typeof newLine>> = {};

/**
 * A meeting's marks go out one after another, whichever screen they come from. Its line counts those that were answered, and
 * knows the rows as they were last read, with what was marked since.
 */
export function markLine(meeting: string) {
  lines[meeting] ??= newLine();
  return lines[meeting];
}
