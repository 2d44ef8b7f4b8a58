import type { ScrollView, View } from "react-native";

const AIR = 16;

/** Scrolls just far enough that a part of the page, such as a field, isn't hidden below the scroll view's lower edge. */
export function reveal(page: ScrollView | null, part: View | null): void {
  const frame: HTMLElement | undefined = page?.getScrollableNode();
  if (!frame || !part) return;
  const { bottom } = (part as unknown as HTMLElement).getBoundingClientRect();
  frame.scrollBy({ top: Math.max(0, bottom + AIR - frame.getBoundingClientRect().bottom), behavior: "smooth" });
}
