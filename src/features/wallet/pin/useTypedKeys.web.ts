import { useEffect, useRef } from "react";

/** Calls `onKey` for each key that the user presses on a computer's keyboard. */
export function useTypedKeys(onKey: (key: string) => void): void {
  const latest = useRef(onKey);
  latest.current = onKey;
  useEffect(() => {
    const press = ({ key, repeat }: KeyboardEvent) => repeat || latest.current(key);
    window.addEventListener("keydown", press);
    return () => window.removeEventListener("keydown", press);
  }, []);
}
