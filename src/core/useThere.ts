import { useEffect, useRef } from "react";

/** Whether a component is still on the screen, for an answer that may come late. */
export function useThere() {
  const there = useRef(true);
  useEffect(() => {
    there.current = true;
    return () => {
      there.current = false;
    };
  }, []);
  return there;
}
