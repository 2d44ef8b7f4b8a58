import { type RefObject, useEffect, useState } from "react";
import type { View } from "react-native";
import { useColumn } from "../../core/screen";

export interface Place {
  x: number;
  y: number;
  width: number;
  height: number;
}

/** Where an element is in the application's column. While `active`, measures until the element has stopped moving. */
export function useAnchor(element: RefObject<View | null>, active: boolean): Place | undefined {
  const [place, setPlace] = useState<Place>();
  const { left, width, height } = useColumn();

  // biome-ignore lint/correctness/useExhaustiveDependencies: a turned or resized window moves the element
  useEffect(() => {
    if (!active) return setPlace(undefined);
    let last = "";
    const timer = setInterval(() => {
      element.current?.measureInWindow((x, y, width, height) => {
        // The phone measures `x` from the window's edge, which may be left of the column's.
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
