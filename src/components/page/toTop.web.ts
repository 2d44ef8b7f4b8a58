import type { ScrollView } from "react-native";

/**
 * Goes back to the beginning of a page, and takes the keyboard's focus along. If the focus stayed on the button that
 * the user has pressed, the page would go back to that button as soon as a message over it closes.
 */
export function toTop(page: ScrollView | null): void {
  page?.scrollTo({ y: 0 });
  const element: HTMLElement | undefined = page?.getScrollableNode();
  element?.setAttribute("tabindex", "-1");
  element?.focus({ preventScroll: true });
}
