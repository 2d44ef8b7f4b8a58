import { StyleSheet, View } from "react-native";
import { Picture } from "../../../components/look/Picture";
import { BRANCH_APP_DATA } from "../../../core/branchConfig";
import { LOGO } from "../../../settings/app";

/** The institution's logo on a rounded ground. The picture behind shines through, unless the ground is `opaque`. */
export const LogoPill = ({ width = 100, opaque }: { width?: number; opaque?: boolean }) => (
  <View style={[styles.pill, opaque && styles.opaque]}>
    <Picture source={LOGO.horizontal} label={BRANCH_APP_DATA.app_name} fit="contain" style={{ width, height: 24 }} />
  </View>
);

const styles = StyleSheet.create({
  pill: { padding: 8, borderRadius: 16, backgroundColor: "#ffffff66" },
  opaque: { backgroundColor: "white" },
});
