import { useEffect, useRef } from "react";
import { AppState } from "react-native";
import { refresh } from "./queries";

/** Reads these names anew when the user comes back to the application, which may be on another day. */
export function useResume(...names: string[]): void {
  const latest = useRef(names);
  latest.current = names;
  useEffect(() => {
    const listener = AppState.addEventListener("change", (state) => state === "active" && refresh(...latest.current));
    return () => listener?.remove();
  }, []);
}
