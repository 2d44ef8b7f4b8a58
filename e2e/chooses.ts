import { readFileSync } from "node:fs";
import type { Phone } from "./phone";

/** Answers the browser's question for a file; without a name, by changing one's mind. A picture notes its name behind it. */
export async function chooses(phone: Phone, ask: string, name?: string) {
  const [chooser] = await Promise.all([phone.page.waitForEvent("filechooser"), phone.tap(ask)]);
  if (!name) return chooser.element().dispatchEvent("cancel");
  const isPicture = name.endsWith(".png");
  const buffer = Buffer.concat([...(isPicture ? [readFileSync("assets/icon.png")] : []), Buffer.from(name)]);
  await chooser.setFiles({ name, mimeType: isPicture ? "image/png" : "application/pdf", buffer });
}
