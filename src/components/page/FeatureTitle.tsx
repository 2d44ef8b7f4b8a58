import { StyleSheet, View } from "react-native";
import { Text } from "../../core/theme";
import { Tap } from "../look/Tap";

interface FeatureTitleProps {
  title?: string;
  color?: string;
  rightText?: string;
  /** Shows "Lihat Semua" at the right. */
  chevron?: boolean;
  onPress?: () => void;
  disabled?: boolean;
  marginBottom?: number;
}

/** The heading of a section. With `onPress` the user can tap the whole row. */
export function FeatureTitle({
  title,
  color = "#333",
  rightText,
  chevron,
  marginBottom = 8,
  ...press
}: FeatureTitleProps) {
  const style = [styles.row, { marginBottom }];
  const content = (
    <>
      <Text fontFamily="Asap-Bold" fontSize={16} flexShrink={1} style={{ color }} accessibilityRole="header">
        {title}
      </Text>
      {(rightText || chevron) && (
        <Text fontFamily="Asap-Bold" fontSize={12} color="primary">
          {rightText || "Lihat Semua"}
        </Text>
      )}
    </>
  );
  if (!press.onPress) return <View style={style}>{content}</View>;
  return (
    <Tap {...press} hitSlop={8} style={style}>
      {content}
    </Tap>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "flex-end", justifyContent: "space-between", gap: 8, marginTop: 8 },
});
