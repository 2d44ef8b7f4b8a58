import { useFocusEffect } from "@react-navigation/native";
import { useCallback } from "react";
import { StatusBar } from "react-native";
import { type Color, inkFor } from "../../core/theme";

/** Gives the signs in the status bar a colour that can be seen on `fill`, for a header that reaches under them. */
export function useSignsOn(fill: Color): void {
  useFocusEffect(
    useCallback(() => {
      if (inkFor(fill) === "white") StatusBar.setBarStyle("light-content");
      return () => StatusBar.setBarStyle("dark-content");
    }, [fill]),
  );
}
