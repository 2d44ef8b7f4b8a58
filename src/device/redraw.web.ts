import type { LocalFile } from "./file";

/** How long a picture's longer side may be, in pixels. Larger pictures come out empty on some phones. */
const LONGEST = 4000;

export async function redraw(picture: Partial<LocalFile>, quality: number): Promise<Partial<LocalFile>> {
  const type = picture.type === "image/png" ? "image/png" : "image/jpeg";
  try {
    const photo = new Image();
    // By events, since decode() refuses very large photos that can be drawn all the same.
    await new Promise((onload, onerror) => Object.assign(photo, { onload, onerror, src: picture.uri }));
    const scale = Math.min(1, LONGEST / Math.max(photo.naturalWidth, photo.naturalHeight));
    const canvas = document.createElement("canvas");
    canvas.width = photo.naturalWidth * scale;
    canvas.height = photo.naturalHeight * scale;
    const paper = canvas.getContext("2d");
    if (!paper) return picture;
    // Without a white background transparent parts would be black in a JPEG.
    paper.fillStyle = type === "image/png" ? "transparent" : "white";
    paper.fillRect(0, 0, canvas.width, canvas.height);
    paper.drawImage(photo, 0, 0, canvas.width, canvas.height);
    const drawn = await new Promise<Blob | null>((done) => canvas.toBlob(done, type, quality));
    return drawn ? { uri: URL.createObjectURL(drawn), type } : picture;
  } catch {
    return picture;
  }
}
