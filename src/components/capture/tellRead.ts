import { closeAlert, showAlert, showToast } from "../../core/messages";
import { signal } from "../../device/signal";

/** What was read of a card, in words. */
export const showRead = (words = "") => showToast(words, { colorVariant: "success", position: "top" });

/** For somebody who looks at the next card already. */
export function tellRead(words?: string) {
  signal();
  showRead(words);
}

/** Why nobody was found, for somebody who has to know before the next card. */
export const alertUnread = (message: string, onLeave?: () => void) =>
  showAlert({
    alertType: "error",
    title: message,
    btnLabel: "OK",
    onPress: () => {
      closeAlert();
      onLeave?.();
    },
  });
