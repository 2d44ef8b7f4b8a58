import { useEffect, useRef } from "react";

/** A ref that tells whether the component is still there, for an answer that may come after it has gone. */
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
