import { ActivityIndicator, type StyleProp, type ViewStyle } from "react-native";
import { inks } from "../../core/theme";

export function Spinner({ small, style }: { small?: boolean; style?: StyleProp<ViewStyle> }) {
  return (
    <ActivityIndicator
      size={small ? "small" : "large"}
      color={inks.primary}
      accessibilityLabel="Memuat"
      style={style}
    />
  );
}
