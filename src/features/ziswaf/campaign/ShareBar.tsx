import { StyleSheet, View } from "react-native";
import { colors } from "../../../core/theme";

/** A bar that shows how much of its target a campaign has collected, in percent. */
export const ShareBar = ({ share }: { share: number }) => (
  <View style={styles.track}>
    <View style={[styles.fill, { width: `${Math.min(share, 100)}%` }]} />
  </View>
);

const styles = StyleSheet.create({
  track: { height: 8, borderRadius: 4, marginVertical: 8, backgroundColor: "#eee", overflow: "hidden" },
  fill: { height: 8, borderRadius: 4, backgroundColor: colors.green },
});
