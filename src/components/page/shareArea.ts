import { useCallback, useEffect, useRef, useState } from "react";
import type { View } from "react-native";
import { showToast } from "../../core/messages";
import { sharePicture, shareText } from "../../device/share";
import { takeSnapshot } from "../../device/snapshot";
import { wait } from "../../helpers/dates";

/**
 * Shares a part of the screen as a picture. While `sharing` holds, the part is drawn without what only serves on the
 * screen, such as buttons. `onEnd` hears when the share sheet has closed, or didn't open; `text` goes with the picture,
 * and `address` in its place when it can't be taken.
 */
export function useShareArea(title: string, onEnd?: () => void, text?: string, address = "") {
  const area = useRef<View>(null);
  const [sharing, setSharing] = useState(false);
  const latest = useRef(onEnd);
  latest.current = onEnd;

  useEffect(() => {
    if (!sharing) return;
    // The redraw has to reach the screen before its picture is taken.
    wait(100)
      .then(() => takeSnapshot(area))
      // Some pictures can be shown but not taken.
      .catch((error) => (text ? undefined : Promise.reject(error)))
      .then((picture) => (picture ? sharePicture(picture, title, text) : shareText(`${text} ${address}`.trim())))
      .then((outcome) => outcome === "copied" && showToast("Teks telah disalin."))
      .catch(() => showToast("Gambar tidak dapat dibagikan.", { colorVariant: "danger" }))
      .finally(() => {
        setSharing(false);
        latest.current?.();
      });
  }, [sharing, title, text, address]);

  const share = useCallback(() => setSharing(true), []);
  return { area, sharing, share };
}
