import { readFileSync } from "node:fs";
import type { Phone } from "./phone";

/**
 * Chooses a file when the browser asks for one. Without a name, the question is cancelled. A picture ends with its
 * name, so that no two files are the same.
 */
export async function chooses(phone: Phone, ask: string, name?: string) {
  const [chooser] = await Promise.all([phone.page.waitForEvent("filechooser"), phone.tap(ask)]);
  if (!name) return chooser.element().dispatchEvent("cancel");
  const isPicture = name.endsWith(".png");
  const buffer = Buffer.concat([...(isPicture ? [readFileSync("src/settings/app/icon.png")] : []), Buffer.from(name)]);
  await chooser.setFiles({ name, mimeType: isPicture ? "image/png" : "application/pdf", buffer });
}
