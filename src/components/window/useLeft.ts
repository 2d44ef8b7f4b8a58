import { useFocusEffect } from "@react-navigation/native";
import { useCallback, useRef } from "react";

/** Runs when another screen comes in front of this one, or in its place. */
export function useLeft(act: () => void): void {
  const latest = useRef(act);
  latest.current = act;
  useFocusEffect(useCallback(() => () => latest.current(), []));
}
