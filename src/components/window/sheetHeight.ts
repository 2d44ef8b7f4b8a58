/** In points, or as a share of the window's height. */
export type SheetHeight = number | `${number}%`;

/** The height of an ordinary phone's window. */
const ORDINARY = 640;

/**
 * The height of a sheet in points. In a low window, such as that of a phone held sideways, a share is taken of an
 * ordinary window's height, as far as there is room.
 */
export function sheetHeight(height: SheetHeight, window: number): number {
  if (typeof height === "number") return height;
  const share = Number.parseFloat(height) / 100;
  return Math.max(share * window, Math.min(share * ORDINARY, 0.92 * window));
}
