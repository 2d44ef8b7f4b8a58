import { setStringAsync } from "expo-clipboard";

/** Fails if the browser doesn't let the page write to the clipboard. */
export async function copyText(text: string): Promise<void> {
  if (!(await setStringAsync(text))) throw new Error("The clipboard is closed.");
}
