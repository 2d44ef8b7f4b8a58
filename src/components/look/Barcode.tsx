import { type StyleProp, type TextStyle, View, type ViewStyle } from "react-native";
import { Text } from "../../core/theme";
import { Path, Svg } from "../../device/svg";
import { useCode } from "./useCode";

interface BarcodeProps {
  value: string;
  format?: string;
  /** The width of the narrowest bar. */
  width?: number;
  height?: number;
  lineColor?: string;
  background?: string;
  /** If the barcode would be wider, its bars become narrower. */
  maxWidth?: number;
  /** Text under the bars. */
  text?: string;
  textStyle?: StyleProp<TextStyle>;
  style?: StyleProp<ViewStyle>;
  /** Called if the value can't be drawn as a barcode. */
  onError?: (error: unknown) => void;
}

export default function Barcode({ value, format = "CODE128", width = 2, height = 100, ...props }: BarcodeProps) {
  const { lineColor = "#000000", background = "#ffffff", maxWidth = Number.POSITIVE_INFINITY } = props;
  const code = useCode(value, format, props.onError);
  if (!code) return null;
  const size = { width: Math.min(code.width * width, maxWidth), height };
  return (
    <View style={[{ backgroundColor: background, alignItems: "center" }, props.style]}>
      <View accessible role="img" aria-label="Barcode">
        <Svg {...size} viewBox={`0 0 ${code.width} 1`} preserveAspectRatio="none">
          <Path d={code.path} fill={lineColor} />
        </Svg>
      </View>
      {!!props.text && (
        <Text variant="body_2" textAlign="center" style={props.textStyle}>
          {props.text}
        </Text>
      )}
    </View>
  );
}
