import { glyphFonts } from "./glyphs";
import { offer } from "./offerFont";

/**
 * Begins to load the fonts of the first screen while that screen is still being prepared. No screen waits for fonts.
 * Ionicons loads now, too: it has the icon for a lost connection, and without a connection it couldn't be loaded. The
 * text fonts are declared in index.html.
 */
export async function loadFonts(): Promise<void> {
  for (const [name, address] of Object.entries(glyphFonts)) offer(name, address);
  for (const name of ["Asap-Regular", "Asap-Medium", "Asap-Bold", "Ionicons", "Feather"])
    document.fonts.load(`1em ${name}`).catch(() => {});
}
