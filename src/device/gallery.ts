import type { LocalFile } from "./file";

export interface PickOptions {
  source: "camera" | "gallery";
  /** Offers the system's own crop step, where it has one. */
  crop?: boolean;
}

/** One picture, made small; nothing when the user changes their mind. Fails when the system refuses. */
export async function pickPicture({ source, crop }: PickOptions): Promise<Partial<LocalFile> | undefined> {
  const { launchCameraAsync, launchImageLibraryAsync } = await import("expo-image-picker");
  const launch = source === "camera" ? launchCameraAsync : launchImageLibraryAsync;
  const { assets } = await launch({ mediaTypes: ["images"], allowsEditing: crop, quality: 0.3 });
  const picture = assets?.[0];
  return picture && { uri: picture.uri, type: picture.mimeType };
}
