import type { ReactElement } from "react";
import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { inks, Text } from "../../core/theme";
import { Icons } from "../look/Icons";
import { Spinner } from "../look/Spinner";
import { Tap } from "../look/Tap";

interface RefreshControlProps {
  refreshing: boolean;
  onRefresh?: () => void;
  /** This and the style come from the scroll view, which draws itself inside its control. */
  children?: ReactElement;
  style?: StyleProp<ViewStyle>;
}

/** Browsers can't pull a page down, so a bar below it does the same. Nothing lies under it. */
export const RefreshControl = ({ refreshing, onRefresh, style, children }: RefreshControlProps) => (
  <View style={style}>
    {children}
    <Tap label="Muat ulang" disabled={refreshing} onPress={onRefresh} style={styles.bar}>
      {refreshing ? <Spinner small /> : <Icons.Ionicons name="refresh" size={16} color={inks.greyText} />}
      <Text variant="caption" color="greyText">
        Muat ulang
      </Text>
    </Tap>
  </View>
);

const styles = StyleSheet.create({
  bar: {
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "center",
    gap: 6,
    height: 36,
    backgroundColor: "white",
  },
});
