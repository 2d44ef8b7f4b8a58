import type { ReactElement } from "react";
import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { inks, Text } from "../../core/theme";
import { Icons } from "../look/Icons";
import { Spinner } from "../look/Spinner";
import { Tap } from "../look/Tap";

interface RefreshControlProps {
  refreshing: boolean;
  onRefresh?: () => void;
  /** The scroll view's content. The scroll view gives it to this control, and also the `style`. */
  children?: ReactElement;
  style?: StyleProp<ViewStyle>;
}

/** Browsers can't pull a page down, so there the user taps a bar below the page. */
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
