import { glyphFonts } from "./glyphs";
import { offer } from "./offerFont";

/**
 * No screen waits for fonts. Those of the first one are fetched while it is prepared, when the line is free; the text faces
 * stand in index.html. Ionicons has the sign of the lost connection, after which nothing more could be fetched.
 */
export async function loadFonts(): Promise<void> {
  for (const [name, address] of Object.entries(glyphFonts)) offer(name, address);
  for (const name of ["Asap-Regular", "Asap-Medium", "Asap-Bold", "Ionicons", "Feather"])
    document.fonts.load(`1em ${name}`).catch(() => {});
}
