import type { LocalFile } from "./file";

/**
 * The same picture drawn anew: upright, in a form that every phone and browser shows, and without what the camera has noted
 * in it, such as the place of somebody's home. What can't be drawn stays as it is.
 */
export async function redraw(picture: Partial<LocalFile>, quality: number): Promise<Partial<LocalFile>> {
  const isPng = picture.type === "image/png";
  try {
    const { ImageManipulator, SaveFormat } = await import("expo-image-manipulator");
    const context = ImageManipulator.manipulate(picture.uri ?? "");
    const image = await context.renderAsync();
    const { uri } = await image.saveAsync({ format: isPng ? SaveFormat.PNG : SaveFormat.JPEG, compress: quality });
    // A large photo would else fill a cheap phone's memory.
    context.release();
    image.release();
    return { uri, type: isPng ? "image/png" : "image/jpeg" };
  } catch (error) {
    console.warn("[picture]", error);
    return picture;
  }
}
