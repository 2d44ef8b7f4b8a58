import { useEffect, useRef } from "react";

/** Hands over the keys of a computer's keyboard. */
export function useTypedKeys(onKey: (key: string) => void): void {
  const latest = useRef(onKey);
  latest.current = onKey;
  useEffect(() => {
    const press = ({ key, repeat }: KeyboardEvent) => repeat || latest.current(key);
    window.addEventListener("keydown", press);
    return () => window.removeEventListener("keydown", press);
  }, []);
}
