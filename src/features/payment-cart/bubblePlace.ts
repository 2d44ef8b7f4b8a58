export const BOX_SIZE = 75;
const MARGIN = 8;

interface Room {
  width: number;
  /** From the top of the window to the tab bar. */
  height: number;
  /** The height of the status bar. */
  top: number;
}

/**
 * Where the bubble comes to rest after a drag: at the nearer side, below the status bar, and at most partly over the
 * tab bar.
 */
export function settle({ x, y }: { x: number; y: number }, { width, height, top }: Room) {
  const left = x <= (width - BOX_SIZE) / 2;
  const lowest = height - BOX_SIZE + 30;
  return { left, x: left ? MARGIN : width - BOX_SIZE - MARGIN, y: Math.max(top, Math.min(y, lowest)) };
}
