import { newTurns } from "../../../core/useTurns";

const newLine = () => ({ inTurn: newTurns(), answered: 0 });
const lines: Record<string, ReturnType<typeof newLine>> = {};

/** A list's marks go out one after another, whichever screen they come from. It counts those that were answered. */
export function markLine(list: string) {
  lines[list] ??= newLine();
  return lines[list];
}
