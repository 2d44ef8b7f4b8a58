import { useEffect } from "react";
import { offer } from "./offerFont";

let offered = false;

/** A browser draws the verses when it has the typeface. */
export function useVerseFont(): boolean {
  useEffect(() => {
    if (offered) return;
    offered = true;
    offer("Kitab-Regular", require("./signs/Kitab.ttf"));
  }, []);
  return true;
}
