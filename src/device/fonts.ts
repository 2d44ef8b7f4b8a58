import Feather from "@expo/vector-icons/Feather";
import Ionicons from "@expo/vector-icons/Ionicons";
import { loadAsync } from "expo-font";

const warn = (error: unknown) => console.warn("[fonts]", error);

/** The five faces of the theme's typeface, under the names that its text variants use. */
export const loadFonts = (): Promise<void> => {
  // No screen waits for these two, but once the connection is lost, the strip that says so couldn't fetch its glyph.
  loadAsync({ ...Ionicons.font, ...Feather.font }).catch(warn);
  return loadAsync({
    "Asap-Regular": require("@expo-google-fonts/asap/400Regular/Asap_400Regular.ttf"),
    "Asap-Medium": require("@expo-google-fonts/asap/500Medium/Asap_500Medium.ttf"),
    "Asap-SemiBold": require("@expo-google-fonts/asap/600SemiBold/Asap_600SemiBold.ttf"),
    "Asap-Bold": require("@expo-google-fonts/asap/700Bold/Asap_700Bold.ttf"),
    "Asap-ExtraBold": require("@expo-google-fonts/asap/800ExtraBold/Asap_800ExtraBold.ttf"),
  }).catch(warn);
};
