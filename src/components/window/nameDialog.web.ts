import type { View } from "react-native";

/** What screen readers read out: texts and labels that aren't hidden from them. */
const texts = ":is([dir=auto], [aria-label]):not([aria-hidden=true], [aria-hidden=true] *)";
const textsOutsideButtons = `${texts}:not(button, button *, [role=button] *)`;

const firstOf = (drawn: HTMLElement, wanted: string) =>
  Array.from(
    drawn.querySelectorAll(wanted),
    (element) => element.getAttribute("aria-label") ?? element.textContent?.trim(),
  ).find(Boolean);

/**
 * Names a window for screen readers: by its `label` or else by its first text, such as the title. A button's text only
 * counts if there is no other.
 */
export function nameDialog(content: View | null, label?: string): void {
  const drawn = content as unknown as HTMLElement | null;
  const name = drawn && (label ?? firstOf(drawn, textsOutsideButtons) ?? firstOf(drawn, texts));
  if (name) drawn.closest("[aria-modal]")?.setAttribute("aria-label", name);
}
