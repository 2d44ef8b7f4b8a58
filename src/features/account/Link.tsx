import { StyleSheet } from "react-native";
import { Tap } from "../../components/look/Tap";
import { Text } from "../../core/theme";

interface LinkProps {
  /** A text before the link. Taps on it count, too. */
  before?: string;
  label: string;
  onPress: () => void;
}

/** A text that opens something when the user taps it. */
export const Link = ({ before, label, onPress }: LinkProps) => (
  <Tap role="link" onPress={onPress} hitSlop={12} style={styles.line}>
    {before && <Text variant="body_2">{before} </Text>}
    <Text variant="subtitle_2" color="primary">
      {label}
    </Text>
  </Tap>
);

const styles = StyleSheet.create({ line: { flexDirection: "row", flexWrap: "wrap", flexShrink: 1 } });
