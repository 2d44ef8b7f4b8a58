import { showToast } from "../../core/messages";
import { signal } from "../../device/signal";

/** What was read of a card, in words. */
export const showRead = (words = "") => showToast(words, { colorVariant: "success", position: "top" });

/** For somebody who looks at the next card already. */
export function tellRead(words?: string) {
  signal();
  showRead(words);
}
