import type { TextStyle } from "react-native";

/** For a white text or sign on a picture, which may be white as well. */
export const onPicture: TextStyle = {
  color: "white",
  textShadowColor: "rgba(0, 0, 0, 0.75)",
  textShadowOffset: { width: 0, height: 1 },
  textShadowRadius: 5,
};
