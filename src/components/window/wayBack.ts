import { goBack, navigationRef } from "../../core/navigation";

/** For each open window the function that closes it. The topmost window is the last. */
const windows: (() => void)[] = [];

/** Adds an open window. The function that it returns removes the window again. */
export function lieOverPage(back: () => void): () => void {
  windows.push(back);
  return () => void windows.splice(windows.indexOf(back), 1);
}

/**
 * What the phone's back button does: it closes the topmost window or, without one, leaves the screen. Gives false if
 * there is nothing to go back to.
 */
export function wayBack(): boolean {
  const window = windows.at(-1);
  if (!window && !(navigationRef.isReady() && navigationRef.canGoBack())) return false;
  (window ?? goBack)();
  return true;
}
