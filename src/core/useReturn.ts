import { useFocusEffect } from "@react-navigation/native";
import { useCallback, useRef } from "react";
import { refresh } from "./queries";

/** Refreshes the reads of these names whenever the user comes back to the screen. When it opens, they load anyway. */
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
