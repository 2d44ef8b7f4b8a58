import { glyphFonts } from "./glyphs";

/** A browser fetches a font with its first letter, but tries only once. */
function offer(name: string, address: string | number) {
  const font = new FontFace(name, `url(${address})`, { display: "block" });
  document.fonts.add(font);
  font.loaded.catch(() => {
    document.fonts.delete(font);
    setTimeout(offer, 5000, name, address);
  });
}

/** The text faces stand in index.html, and no screen waits for the icon fonts. */
export async function loadFonts(): Promise<void> {
  for (const [name, address] of Object.entries(glyphFonts)) offer(name, address);
  // Once the connection is lost, the strip that says so couldn't fetch its sign.
  document.fonts.load("1em Ionicons").catch(() => {});
}
