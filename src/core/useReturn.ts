import { useFocusEffect } from "@react-navigation/native";
import { useCallback, useRef } from "react";
import { refresh } from "./queries";

/** Reads these names anew whenever the user comes back to the screen. Its opening reads them by itself. */
export function useReturn(...names: string[]): void {
  const opened = useRef(false);
  const latest = useRef(names);
  latest.current = names;
  useFocusEffect(
    useCallback(() => {
      if (opened.current) refresh(...latest.current);
      opened.current = true;
    }, []),
  );
}
