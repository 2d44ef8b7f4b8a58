import type { ReactNode } from "react";
import { type StyleProp, View, type ViewStyle } from "react-native";
import { Tap } from "../look/Tap";

/** An icon at a field's end. If the user can tap it, its label says what it does. */
export type Sign = { icon: ReactNode } & (
  | { onPress?: undefined; label?: string }
  | { onPress: () => void; label: string }
);

export function FieldSign({ icon, onPress, label, style }: Sign & { style?: StyleProp<ViewStyle> }) {
  const drawn = <View style={style}>{icon}</View>;
  if (!onPress) return <View pointerEvents="none">{drawn}</View>;
  return (
    <Tap onPress={onPress} label={label} hitSlop={12}>
      {drawn}
    </Tap>
  );
}
