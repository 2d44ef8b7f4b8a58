import type { Phone } from "./phone";

/** Answers the browser's question for a file; without a name, by changing one's mind. */
export async function chooses(phone: Phone, ask: string, name?: string) {
  const [chooser] = await Promise.all([phone.page.waitForEvent("filechooser"), phone.tap(ask)]);
  if (!name) return chooser.element().dispatchEvent("cancel");
  const mimeType = name.endsWith(".pdf") ? "application/pdf" : "image/png";
  await chooser.setFiles({ name, mimeType, buffer: Buffer.from(name) });
}
