import { goBack, navigationRef } from "../../core/navigation";

/** The ways back of the open windows, the topmost last. */
const windows: (() => void)[] = [];

export function lieOverPage(back: () => void): () => void {
  windows.push(back);
  return () => void windows.splice(windows.indexOf(back), 1);
}

/**
 * What a phone's back button does: it asks what lies over the page to close, else it leaves the screen. False when there
 * is nothing to go back to.
 */
export function wayBack(): boolean {
  const window = windows.at(-1);
  if (!window && !(navigationRef.isReady() && navigationRef.canGoBack())) return false;
  (window ?? goBack)();
  return true;
}
