import { type ComponentType, memo } from "react";
import { type StyleProp, StyleSheet, type ViewStyle } from "react-native";
import { type Theme, useTheme } from "../core/theme";
import { Path, Svg } from "../device/svg";
import { type Shape, svgAttributes } from "./shapes";

type Size = number | string;

export interface DrawingProps {
  width?: Size;
  height?: Size;
  /** As in SVG. By default the whole drawing shows. */
  preserveAspectRatio?: string;
  /** The main colour, "#" and six digits. */
  color?: string;
  /** The second colour; it may carry two digits of alpha. */
  colorSecondary?: string;
  style?: StyleProp<ViewStyle>;
}

/** The colours that a drawing can use. `ground` is the background colour of the caller's style. */
export interface Ink extends Pick<DrawingProps, "color" | "colorSecondary"> {
  colors: Theme["colors"];
  ground?: string;
}

interface Plan {
  viewBox: string;
  shapes: (ink: Ink) => Shape[];
  defaultSize: { width?: Size; height?: Size };
}

const Drawing = memo(({ plan, color, colorSecondary, style, ...size }: DrawingProps & { plan: Plan }) => {
  const { colors } = useTheme();
  const flat = StyleSheet.flatten(style);
  const ink = { color, colorSecondary, colors, ground: flat?.backgroundColor as string | undefined };
  return (
    <Svg viewBox={plan.viewBox} {...plan.defaultSize} {...size} style={flat}>
      {plan.shapes(ink).map((shape, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: the shapes of a drawing never change places
        <Path key={index} {...svgAttributes(shape)} />
      ))}
    </Svg>
  );
});

/** A picture that takes its size from the caller, is fitted into it whole and keeps its proportions. */
export function drawing(
  viewBox: Plan["viewBox"],
  shapes: Plan["shapes"],
  defaultSize: Plan["defaultSize"] = { width: 24, height: 24 },
): ComponentType<DrawingProps> {
  const plan = { viewBox, shapes, defaultSize };
  return (props) => <Drawing plan={plan} {...props} />;
}
