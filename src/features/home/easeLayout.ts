import { LayoutAnimation } from "react-native";

/** Lets what the next redraw moves glide to its place. */
export const easeLayout = () => LayoutAnimation.configureNext(LayoutAnimation.Presets.easeInEaseOut);
