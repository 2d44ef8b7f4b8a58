import LottieView from "lottie-react-native";
import type { PlayerProps } from "./Animation";

export default function Player({ document, loop, still }: PlayerProps) {
  return (
    <LottieView
      source={document}
      autoPlay={!still}
      loop={loop && !still}
      progress={still ? 0.5 : undefined}
      style={{ width: "100%", height: "100%" }}
    />
  );
}
