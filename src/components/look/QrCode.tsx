import { View } from "react-native";
import { Path, Svg } from "../../device/svg";
import { useCode } from "./useCode";

interface QrCodeProps {
  value: string;
  size: number;
}

/** A text as a QR code, black on white. */
export function QrCode({ value, size }: QrCodeProps) {
  const code = useCode(value, "QR");
  return (
    <View
      accessible={!!code}
      role="img"
      aria-label="Kode QR"
      style={{ width: size, height: size, backgroundColor: "white" }}
    >
      {code && (
        <Svg width={size} height={size} viewBox={`0 0 ${code.width} ${code.height}`}>
          <Path d={code.path} fill="black" />
        </Svg>
      )}
    </View>
  );
}
