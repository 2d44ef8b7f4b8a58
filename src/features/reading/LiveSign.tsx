import { useIsFocused } from "@react-navigation/native";
import { useEffect, useState } from "react";
import { AccessibilityInfo, View } from "react-native";
import { palette } from "../../assets/palette";
import { Path, Svg } from "../../device/svg";

const waves = [
  "M67.7 32.3a25 25 0 0 1 0 35.4M32.3 32.3a25 25 0 0 0 0 35.4",
  "M79 21a41 41 0 0 1 0 58M21 21a41 41 0 0 0 0 58",
];

/**
 * The sign of a live broadcast: waves that spread from a point. It is drawn here, so that the user needn't wait for the
 * animation player to load.
 */
export function LiveSign() {
  const seen = useIsFocused();
  const [spread, setSpread] = useState(waves.length);
  useEffect(() => {
    if (!seen) return;
    const spreadOn = () => setSpread((former) => (former + 1) % (waves.length + 1));
    let timer: ReturnType<typeof setInterval> | undefined;
    let shown = true;
    AccessibilityInfo.isReduceMotionEnabled().then((reducesMotion) => {
      if (shown && !reducesMotion) timer = setInterval(spreadOn, 350);
    });
    return () => {
      shown = false;
      clearInterval(timer);
    };
  }, [seen]);
  return (
    <View accessible role="img" aria-label="Siaran langsung">
      <Svg width={28} height={28} viewBox="0 0 100 100">
        <Path d="M50 39.6a10.4 10.4 0 1 0 .1 0Z" fill={palette.red} />
        {waves.slice(0, spread).map((wave) => (
          <Path key={wave} d={wave} fill="none" stroke={palette.red} strokeWidth={7.6} />
        ))}
      </Svg>
    </View>
  );
}
