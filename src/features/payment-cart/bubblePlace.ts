export const BOX_SIZE = 75;
const MARGIN = 8;

interface Room {
  width: number;
  /** Down to the tab bar. */
  height: number;
  /** Where the status bar ends. */
  top: number;
}

/** Where the bubble comes to rest when it is let go: at the nearer side, below the status bar and above the tabs. */
export function settle({ x, y }: { x: number; y: number }, { width, height, top }: Room) {
  const left = x <= (width - BOX_SIZE) / 2;
  const lowest = height - BOX_SIZE + 30;
  return { left, x: left ? MARGIN : width - BOX_SIZE - MARGIN, y: Math.max(top, Math.min(y, lowest)) };
}
