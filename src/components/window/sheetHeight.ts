/** Points, or a share of the window's height. */
export type SheetHeight = number | `${number}%`;

const ORDINARY = 640;

/** In a low window, turned or with a keyboard in it, a share is that of an ordinary one, as far as there is room. */
export function sheetHeight(height: SheetHeight, window: number): number {
  if (typeof height === "number") return height;
  const share = Number.parseFloat(height) / 100;
  return Math.max(share * window, Math.min(share * ORDINARY, 0.92 * window));
}
