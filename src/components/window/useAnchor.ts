import { type RefObject, useEffect, useState } from "react";
import { useWindowDimensions, type View } from "react-native";

export interface Place {
  x: number;
  y: number;
  width: number;
  height: number;
}

/** Where an element stands in the window while `active`: measured until it has come to rest, after scrolling for instance. */
export function useAnchor(element: RefObject<View | null>, active: boolean): Place | undefined {
  const [place, setPlace] = useState<Place>();
  const { width, height } = useWindowDimensions();

  // biome-ignore lint/correctness/useExhaustiveDependencies: a turned or resized window moves the element
  useEffect(() => {
    if (!active) return setPlace(undefined);
    let last = "";
    const timer = setInterval(() => {
      element.current?.measureInWindow((x, y, width, height) => {
        const now = { x, y, width, height };
        if (JSON.stringify(now) === last) {
          clearInterval(timer);
          setPlace(now);
        }
        last = JSON.stringify(now);
      });
    }, 60);
    return () => clearInterval(timer);
  }, [active, width, height, element]);

  return place;
}
