import type { LocalFile } from "./file";

/** In dots. Larger pictures come out empty on some phones. */
const LONGEST = 4000;

export async function redraw(picture: Partial<LocalFile>, quality: number): Promise<Partial<LocalFile>> {
  const type = picture.type === "image/png" ? "image/png" : "image/jpeg";
  try {
    const photo = new Image();
    // decode() would refuse the largest photos, which can be drawn all the same.
    await new Promise((onload, onerror) => Object.assign(photo, { onload, onerror, src: picture.uri }));
    const scale = Math.min(1, LONGEST / Math.max(photo.naturalWidth, photo.naturalHeight));
    const canvas = document.createElement("canvas");
    canvas.width = photo.naturalWidth * scale;
    canvas.height = photo.naturalHeight * scale;
    const paper = canvas.getContext("2d");
    if (!paper) return picture;
    // What is transparent would be black in a JPEG.
    paper.fillStyle = type === "image/png" ? "transparent" : "white";
    paper.fillRect(0, 0, canvas.width, canvas.height);
    paper.drawImage(photo, 0, 0, canvas.width, canvas.height);
    const drawn = await new Promise<Blob | null>((done) => canvas.toBlob(done, type, quality));
    return drawn ? { uri: URL.createObjectURL(drawn), type } : picture;
  } catch {
    return picture;
  }
}
