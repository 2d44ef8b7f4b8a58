import { useFocusEffect } from "@react-navigation/native";
import { useCallback } from "react";
import { StatusBar } from "react-native";
import { type Color, inkFor } from "../../core/theme";

/** For a screen whose head reaches under the status bar: the phone's own signs stand out from its fill. */
export function useSignsOn(fill: Color): void {
  useFocusEffect(
    useCallback(() => {
      if (inkFor(fill) === "white") StatusBar.setBarStyle("light-content");
      return () => StatusBar.setBarStyle("dark-content");
    }, [fill]),
  );
}
