import { useEffect } from "react";
import { offer } from "./offerFont";

const name = "Kitab-Regular";
let offered = false;

/** The typeface of the Qur'an. A browser draws the verses when it has it. */
export function useVerseFont(): string | undefined {
  useEffect(() => {
    if (offered) return;
    offered = true;
    offer(name, require("./signs/Kitab.ttf"));
  }, []);
  return name;
}
