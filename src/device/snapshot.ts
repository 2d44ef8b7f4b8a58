import type { RefObject } from "react";
import type { View } from "react-native";
import type { LocalFile } from "./file";

/** Saves what a view shows as a picture file. */
export async function takeSnapshot(view: RefObject<View | null>): Promise<Pick<LocalFile, "uri" | "type">> {
  const { captureRef } = await import("react-native-view-shot");
  return { uri: await captureRef(view, { format: "jpg", quality: 0.6 }), type: "image/jpeg" };
}
