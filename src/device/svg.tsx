import RNSvg, { Path } from "react-native-svg";

export const Svg = RNSvg;
export { Path };
