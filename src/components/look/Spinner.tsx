import { ActivityIndicator, type StyleProp, type ViewStyle } from "react-native";
import { useTheme } from "../../core/theme";

/** Something loads here. */
export function Spinner({ small, style }: { small?: boolean; style?: StyleProp<ViewStyle> }) {
  const { colors } = useTheme();
  return (
    <ActivityIndicator
      size={small ? "small" : "large"}
      color={colors.primary}
      accessibilityLabel="Memuat"
      style={style}
    />
  );
}
