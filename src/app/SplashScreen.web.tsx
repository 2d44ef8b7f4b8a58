import { useEffect, useState } from "react";
import { useStart } from "./useStart";

/** How many milliseconds ago the page first drew something, which is the splash screen of index.html. */
function shownFor(): number {
  const [first] = performance.getEntriesByType("paint");
  return first ? Math.max(0, performance.now() - first.startTime) : 0;
}

/** Loads the code that most screens share before the user opens any: it comes along with this small screen. */
const fetchKit = () => import("../components/page/UnderConstruction").catch(() => {});

/** In a browser, index.html shows the logo before any script runs. This component waits until a second has passed. */
export function SplashScreen({ setLoading }: { setLoading: (loading: boolean) => void }) {
  const [rest] = useState(() => 1000 - shownFor());
  useStart(rest, () => setLoading(false));
  useEffect(
    () => () => {
      // This runs when the screens take the splash screen's place.
      document.getElementById("splash")?.remove();
      setTimeout(fetchKit, 2000);
    },
    [],
  );
  return null;
}
