import type { ReactNode } from "react";
import { ActivityIndicator, type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { useTheme } from "../../core/theme";
import { Icons } from "../look/Icons";
import { raised } from "../look/raised";
import { Tap } from "../look/Tap";

interface RefreshControlProps {
  refreshing: boolean;
  onRefresh?: () => void;
  /** Both come from the scroll view, which draws itself inside its control. */
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** Browsers can't pull a page down, so a button over its lower corner does the same. */
export function RefreshControl({ refreshing, onRefresh, style, children }: RefreshControlProps) {
  const { colors } = useTheme();
  return (
    <View style={style}>
      {children}
      <Tap label="Muat ulang" disabled={refreshing} onPress={onRefresh} style={[styles.button, raised(2)]}>
        {refreshing ? (
          <ActivityIndicator size="small" color={colors.primary} />
        ) : (
          <Icons.Ionicons name="refresh" size={20} color={colors.greyText} />
        )}
      </Tap>
    </View>
  );
}

const styles = StyleSheet.create({
  button: {
    position: "absolute",
    left: 16,
    bottom: 16,
    width: 36,
    height: 36,
    borderRadius: 18,
    alignItems: "center",
    justifyContent: "center",
    backgroundColor: "white",
  },
});
