import { useEffect, useState } from "react";
import { useStart } from "./useStart";

/** How long ago the page drew its first picture, which is the splash screen of index.html. */
function shownFor(): number {
  const [first] = performance.getEntriesByType("paint");
  return first ? Math.max(0, performance.now() - first.startTime) : 0;
}

/** Once the first screen has what it needs: the smallest other one brings along what most of them share. */
const fetchKit = () => import("../components/page/UnderConstruction").catch(() => {});

/** In a browser the logo stands there before any script; what is left of its second passes here. */
export function SplashScreen({ setLoading }: { setLoading: (loading: boolean) => void }) {
  const [rest] = useState(() => 1000 - shownFor());
  useStart(rest, () => setLoading(false));
  useEffect(
    () => () => {
      // The screens are drawn.
      document.getElementById("splash")?.remove();
      setTimeout(fetchKit, 2000);
    },
    [],
  );
  return null;
}
