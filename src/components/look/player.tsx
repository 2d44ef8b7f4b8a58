import LottieView from "lottie-react-native";
import { lottieAnimation } from "../../assets/animations";
import type { PlayerProps } from "./Animation";

export default function Player({ name, loop, still }: PlayerProps) {
  return (
    <LottieView
      source={lottieAnimation[name]}
      autoPlay={!still}
      loop={loop && !still}
      progress={still ? 0.5 : undefined}
      style={{ width: "100%", height: "100%" }}
    />
  );
}
