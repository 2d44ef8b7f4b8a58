import type { LocalFile } from "./file";

/**
 * Draws a picture anew: upright, in a format that every phone and browser can show, and without the camera's notes,
 * such as the place where the photo was taken. A picture that can't be drawn stays as it is.
 */
export async function redraw(picture: Partial<LocalFile>, quality: number): Promise<Partial<LocalFile>> {
  const isPng = picture.type === "image/png";
  try {
    const { ImageManipulator, SaveFormat } = await import("expo-image-manipulator");
    const context = ImageManipulator.manipulate(picture.uri ?? "");
    const image = await context.renderAsync();
    const { uri } = await image.saveAsync({ format: isPng ? SaveFormat.PNG : SaveFormat.JPEG, compress: quality });
    // Otherwise large photos fill a cheap phone's memory.
    context.release();
    image.release();
    return { uri, type: isPng ? "image/png" : "image/jpeg" };
  } catch (error) {
    console.warn("[picture]", error);
    return picture;
  }
}
