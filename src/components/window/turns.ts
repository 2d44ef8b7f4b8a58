/**
 * iOS refuses to open a window while another one is closing. So a new window waits until that one has closed, such as
 * between two bubbles of a guided tour.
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

/** Calls `open` as soon as no window is closing. The function that it returns takes the request back. */
export function openInTurn(open: () => void): () => void {
  if (closing.size > 0) waiting.add(open);
  else open();
  return () => void waiting.delete(open);
}
