import { type RefObject, useEffect, useState } from "react";
import type { View } from "react-native";
import { useColumn } from "../../core/screen";

export interface Place {
  x: number;
  y: number;
  width: number;
  height: number;
}

/** Where an element stands in the column while `active`: measured until it has come to rest, after scrolling for instance. */
export function useAnchor(element: RefObject<View | null>, active: boolean): Place | undefined {
  const [place, setPlace] = useState<Place>();
  const { left, width, height } = useColumn();

  // biome-ignore lint/correctness/useExhaustiveDependencies: a turned or resized window moves the element
  useEffect(() => {
    if (!active) return setPlace(undefined);
    let last = "";
    const timer = setInterval(() => {
      element.current?.measureInWindow((x, y, width, height) => {
        // Measured from the window's edge.
        const now = { x: x - left, y, width, height };
        if (JSON.stringify(now) === last) {
          clearInterval(timer);
          setPlace(now);
        }
        last = JSON.stringify(now);
      });
    }, 60);
    return () => clearInterval(timer);
  }, [active, left, width, height, element]);

  return place;
}
