import { LayoutAnimation } from "react-native";

/** Animates the next change of the layout, so that things glide to their new places. */
export const easeLayout = () => LayoutAnimation.configureNext(LayoutAnimation.Presets.easeInEaseOut);
