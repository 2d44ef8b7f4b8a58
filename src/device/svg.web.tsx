// Browsers draw SVG by themselves. With react-native-svg the first load would be larger.
import type { ComponentType, SVGProps } from "react";
import { unstable_createElement as createElement, type StyleProp, type ViewStyle } from "react-native";

export const Svg: ComponentType<Omit<SVGProps<SVGSVGElement>, "style"> & { style?: StyleProp<ViewStyle> }> = (props) =>
  createElement("svg", props);

export const Path = (props: SVGProps<SVGPathElement>) => <path {...props} />;
