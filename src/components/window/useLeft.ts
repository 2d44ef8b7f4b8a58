import { useFocusEffect } from "@react-navigation/native";
import { useCallback, useRef } from "react";

/** Calls `act` when the user leaves this screen, or opens another one over it. */
export function useLeft(act: () => void): void {
  const latest = useRef(act);
  latest.current = act;
  useFocusEffect(useCallback(() => () => latest.current(), []));
}
