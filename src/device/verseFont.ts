import { isLoaded, loadAsync } from "expo-font";
import { useEffect, useState } from "react";

const name = "Kitab-Regular";

/** The typeface of the Qur'an, once it is there: a phone doesn't draw a text anew when only its face arrives. */
export function useVerseFont(): string | undefined {
  const [there, setThere] = useState(() => isLoaded(name));
  useEffect(() => {
    if (there) return;
    const face = require("./signs/Kitab.ttf");
    loadAsync({ [name]: face }).then(
      () => setThere(true),
      (error) => console.warn("[fonts]", error),
    );
  }, [there]);
  return there ? name : undefined;
}
