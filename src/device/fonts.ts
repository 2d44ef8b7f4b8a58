import { loadAsync } from "expo-font";
import { glyphFonts } from "./glyphs";

/** Loads the theme's text fonts, under the names that its text variants use, and the icon fonts. */
export const loadFonts = (): Promise<void> =>
  loadAsync({
    ...glyphFonts,
    "Asap-Regular": require("@expo-google-fonts/asap/400Regular/Asap_400Regular.ttf"),
    "Asap-Medium": require("@expo-google-fonts/asap/500Medium/Asap_500Medium.ttf"),
    "Asap-SemiBold": require("@expo-google-fonts/asap/600SemiBold/Asap_600SemiBold.ttf"),
    "Asap-Bold": require("@expo-google-fonts/asap/700Bold/Asap_700Bold.ttf"),
    "Asap-ExtraBold": require("@expo-google-fonts/asap/800ExtraBold/Asap_800ExtraBold.ttf"),
  }).catch((error) => console.warn("[fonts]", error));
