import { StyleSheet } from "react-native";
import { Tap } from "../../components/look/Tap";
import { Text } from "../../core/theme";

interface LinkProps {
  /** Stands before the link and takes taps as well. */
  before?: string;
  label: string;
  onPress: () => void;
}

/** A few words that lead somewhere else. */
export const Link = ({ before, label, onPress }: LinkProps) => (
  <Tap role="link" onPress={onPress} hitSlop={12} style={styles.line}>
    {before && <Text variant="body_2">{before} </Text>}
    <Text variant="subtitle_2" color="primary">
      {label}
    </Text>
  </Tap>
);

const styles = StyleSheet.create({ line: { flexDirection: "row", flexWrap: "wrap", flexShrink: 1 } });
