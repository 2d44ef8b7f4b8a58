import type { View } from "react-native";

const saying = ":is([dir=auto], [aria-label]):not([aria-hidden=true], [aria-hidden=true] *)";
const outsideButtons = `${saying}:not(button, button *, [role=button] *)`;

const firstOf = (drawn: HTMLElement, wanted: string) =>
  Array.from(drawn.querySelectorAll(wanted), (one) => one.getAttribute("aria-label") ?? one.textContent?.trim()).find(
    Boolean,
  );

/**
 * A dialog without a name of its own is called after the first that it says, such as its title. What buttons say counts
 * only without anything else.
 */
export function nameDialog(content: View | null, own?: string): void {
  const drawn = content as unknown as HTMLElement | null;
  const name = drawn && (own ?? firstOf(drawn, outsideButtons) ?? firstOf(drawn, saying));
  if (name) drawn.closest("[aria-modal]")?.setAttribute("aria-label", name);
}
