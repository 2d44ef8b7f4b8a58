import { showToast } from "../../../core/messages";
import { signal } from "../../../device/signal";
import type { Marked } from "./requests";

export const showMarked = (words = "") => showToast(words, { colorVariant: "success", position: "top" });

/** For somebody who looks at the next pupil already. */
export function tellMarked({ info, name }: Marked) {
  signal();
  showMarked(info ?? name);
}
