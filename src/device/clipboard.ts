import { setStringAsync } from "expo-clipboard";

/** Fails if the phone's clipboard doesn't take the text. */
export async function copyText(text: string): Promise<void> {
  if (!(await setStringAsync(text))) throw new Error("The clipboard is closed.");
}
