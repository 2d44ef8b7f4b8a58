import type { TextStyle } from "react-native";

/** The style of white text on a picture. The shadow makes the text readable where the picture is white, too. */
export const onPicture: TextStyle = {
  color: "white",
  textShadowColor: "rgba(0, 0, 0, 0.75)",
  textShadowOffset: { width: 0, height: 1 },
  textShadowRadius: 5,
};
