import { useEffect } from "react";
import { offer } from "./offerFont";

const name = "Kitab-Regular";
let offered = false;

/** The name of the Qur'an's font. A browser draws the verses by itself when the font has loaded. */
export function useVerseFont(): string | undefined {
  useEffect(() => {
    if (offered) return;
    offered = true;
    offer(name, require("./signs/Kitab.ttf"));
  }, []);
  return name;
}
