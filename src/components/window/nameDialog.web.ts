import type { View } from "react-native";

const withWords = "[dir=auto]:not([aria-hidden=true], [aria-hidden=true] *)";

/** A dialog is called after its first words, such as its title; one without any after its first sign or picture. */
export function nameDialog(content: View | null): void {
  const drawn = content as unknown as HTMLElement | null;
  const words = Array.from(drawn?.querySelectorAll(withWords) ?? [], ({ textContent }) => textContent?.trim());
  const name = words.find(Boolean) ?? drawn?.querySelector("[aria-label]")?.getAttribute("aria-label");
  if (name) drawn?.closest("[aria-modal]")?.setAttribute("aria-label", name);
}
