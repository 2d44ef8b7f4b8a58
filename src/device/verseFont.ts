import { isLoaded, loadAsync } from "expo-font";
import { useEffect, useState } from "react";

const name = "Kitab-Regular";

/** Fetches the typeface of the Qur'an with the first verse, and says when it is there, or can't be had. */
export function useVerseFont(): boolean {
  const [there, setThere] = useState(() => isLoaded(name));
  useEffect(() => {
    if (there) return;
    const face = require("./signs/Kitab.ttf");
    loadAsync({ [name]: face })
      .catch((error) => console.warn("[fonts]", error))
      .finally(() => setThere(true));
  }, [there]);
  return there;
}
