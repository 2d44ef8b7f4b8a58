import { useCallback, useEffect, useRef, useState } from "react";
import type { View } from "react-native";
import { showToast } from "../../core/messages";
import { tellUnopened } from "../../core/tellUnopened";
import { sharePicture, shareText } from "../../device/share";
import { takeSnapshot } from "../../device/snapshot";
import { wait } from "../../helpers/dates";

/**
 * Shares a part of the screen as a picture, together with `text`. While `sharing` is true, the caller leaves out what
 * doesn't belong in the picture, such as buttons. If the picture can't be taken, `text` and `address` are shared
 * alone. `onEnd` is called when the share sheet has closed, or couldn't open.
 */
export function useShareArea(title: string, onEnd?: () => void, text?: string, address = "") {
  const area = useRef<View>(null);
  const [sharing, setSharing] = useState(false);
  const latest = useRef(onEnd);
  latest.current = onEnd;

  useEffect(() => {
    if (!sharing) return;
    // Waits until the part has been drawn anew, without the buttons.
    wait(100)
      .then(() => takeSnapshot(area))
      // Some servers let a page show their pictures, but not copy them.
      .catch((error) => (text ? undefined : Promise.reject(error)))
      .then((picture) => (picture ? sharePicture(picture, title, text) : shareText(`${text} ${address}`.trim())))
      .then((outcome) => outcome === "copied" && showToast("Teks telah disalin."))
      .catch(() => tellUnopened("Gambar tidak dapat dibagikan."))
      .finally(() => {
        setSharing(false);
        latest.current?.();
      });
  }, [sharing, title, text, address]);

  const share = useCallback(() => setSharing(true), []);
  return { area, sharing, share };
}
