import type { LocalFile } from "./file";

/** Opens the browser's share sheet. Without one the text is copied to the clipboard. */
export async function shareText(text: string): Promise<"offered" | "copied"> {
  if (!navigator.share) {
    await navigator.clipboard.writeText(text);
    return "copied";
  }
  await offer({ text });
  return "offered";
}

const offer = (data: ShareData) =>
  navigator.share(data).catch((error: Error) => {
    // The user has changed their mind.
    if (error.name !== "AbortError") throw error;
  });

/** Opens the browser's share sheet. Without one the picture is saved, and the text is copied to the clipboard. */
export async function sharePicture(
  { uri, type }: Pick<LocalFile, "uri" | "type">,
  title: string,
  text?: string,
): Promise<"offered" | "copied"> {
  const name = `${title}.${type.split("/")[1]}`;
  const file = new File([await (await fetch(uri)).blob()], name, { type });
  if (navigator.canShare?.({ files: [file] })) {
    await offer({ files: [file], title, text });
    return "offered";
  }
  const link = Object.assign(document.createElement("a"), { href: uri, download: name });
  link.click();
  return text ? shareText(text) : "offered";
}
