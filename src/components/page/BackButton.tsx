import { Platform, StyleSheet } from "react-native";
import { goBack, navigate, type PlainRoute } from "../../core/navigation";
import { type Color, inkFor } from "../../core/theme";
import { Icons } from "../look/Icons";
import { Tap } from "../look/Tap";

interface BackButtonProps {
  /** A route to open in place of going back. */
  screen?: PlainRoute;
  /** The colour behind the button. */
  on?: Color;
  onPress?: () => void;
}

export const BackButton = ({ screen, on = "white", onPress }: BackButtonProps) => (
  <Tap label="Kembali" style={styles.button} onPress={onPress ?? (screen ? () => navigate(screen) : goBack)}>
    <Icons.Ionicons name={arrow} size={24} color={inkFor(on)} />
  </Tap>
);

const arrow = Platform.OS === "ios" ? "chevron-back" : "arrow-back";
const styles = StyleSheet.create({
  button: { width: 50, height: 48, alignItems: "center", justifyContent: "center" },
});
