import type { RefObject } from "react";
import type { View } from "react-native";
import type { LocalFile } from "./file";

/** Fails if the picture's server lets pages show the picture, but not copy it. */
const isReadable = ({ src }: HTMLImageElement) =>
  new Promise((resolve, reject) => {
    Object.assign(new Image(), { onload: resolve, onerror: reject, crossOrigin: "anonymous", src });
  });

/** Gives a picture a box of its own proportions, in which it looks as before. A snapshot would stretch it otherwise. */
function fitBox({ style, clientWidth, clientHeight, naturalWidth, naturalHeight }: HTMLImageElement): void {
  const scales = [clientWidth / naturalWidth, clientHeight / naturalHeight];
  const scale = style.objectFit === "cover" ? Math.max(...scales) : Math.min(...scales);
  if (!Number.isFinite(scale)) return;
  const [width, height] = [naturalWidth * scale, naturalHeight * scale];
  style.left = `${(clientWidth - width) / 2}px`;
  style.top = `${(clientHeight - height) / 2}px`;
  style.width = `${width}px`;
  style.height = `${height}px`;
}

/** Saves what a view shows as a picture file. */
export async function takeSnapshot(view: RefObject<View | null>): Promise<Pick<LocalFile, "uri" | "type">> {
  const part = view.current as unknown as HTMLElement;
  const pictures = [...part.querySelectorAll("img")];
  // Fails if a view without text has a picture that can't be copied: the snapshot would be empty.
  if (!part.textContent) await Promise.all(pictures.map(isReadable));
  const { captureRef } = await import("react-native-view-shot");
  const looks = pictures.map(({ style }) => style.cssText);
  pictures.forEach(fitBox);
  try {
    return { uri: await captureRef(view, { format: "jpg", quality: 0.6 }), type: "image/jpeg" };
  } finally {
    pictures.forEach(({ style }, index) => {
      style.cssText = looks[index] ?? "";
    });
  }
}
