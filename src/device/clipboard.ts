import { setStringAsync } from "expo-clipboard";

/** Fails where the browser doesn't let a page write there. */
export async function copyText(text: string): Promise<void> {
  if (!(await setStringAsync(text))) throw new Error("The clipboard is closed.");
}
