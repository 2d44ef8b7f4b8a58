import { isLoaded, loadAsync } from "expo-font";
import { useEffect, useState } from "react";

const name = "Kitab-Regular";

/** The name of the Qur'an's font. Undefined until the font has loaded, so that texts are drawn anew with it then. */
export function useVerseFont(): string | undefined {
  const [loaded, setLoaded] = useState(() => isLoaded(name));
  useEffect(() => {
    if (loaded) return;
    const face = require("./signs/Kitab.ttf");
    loadAsync({ [name]: face }).then(
      () => setLoaded(true),
      (error) => console.warn("[fonts]", error),
    );
  }, [loaded]);
  return loaded ? name : undefined;
}
