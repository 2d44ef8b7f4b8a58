import type { ReactNode } from "react";
import { type StyleProp, View, type ViewStyle } from "react-native";
import { Tap } from "./Tap";

/** A sign at a field's end; one that can be pressed says what it does. */
export type FieldSign = { icon: ReactNode } & ({ onPress?: undefined; label?: string } | { onPress: () => void; label: string });

export function drawSign(sign: FieldSign | undefined, style?: StyleProp<ViewStyle>) {
  if (!sign) return undefined;
  const icon = <View style={style}>{sign.icon}</View>;
  return sign.onPress ? (
    <Tap onPress={sign.onPress} label={sign.label} hitSlop={12}>
      {icon}
    </Tap>
  ) : (
    <View pointerEvents="none">{icon}</View>
  );
}
