/**
 * iOS refuses to open a window while another one is on its way out. Openings therefore wait for the closings that began
 * before them, as when one bubble of a guided tour follows another.
 */
const closing = new Set<object>();
const waiting = new Set<() => void>();

export function beginClosing(window: object): void {
  closing.add(window);
}

export function endClosing(window: object): void {
  if (!closing.delete(window) || closing.size > 0) return;
  const openings = [...waiting];
  waiting.clear();
  for (const open of openings) open();
}

/** Opens now or in its turn; the answer takes the request back. */
export function openInTurn(open: () => void): () => void {
  if (closing.size > 0) waiting.add(open);
  else open();
  return () => void waiting.delete(open);
}
