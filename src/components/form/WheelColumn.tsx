import { memo, useEffect, useRef } from "react";
import { ScrollView, StyleSheet, View } from "react-native";
import { Text } from "../../core/theme";

interface WheelColumnProps {
  /** The column's name for screen readers. */
  label: string;
  rows: string[];
  index: number;
  onTurn: (index: number) => void;
  width: number;
}

const ROW = 40;
/** How many rows are visible above the chosen row, and as many below it. */
const SIDE_ROWS = 2;
export const WHEEL_HEIGHT = ROW * (2 * SIDE_ROWS + 1);

/** One column of a date wheel, such as the months. The user scrolls it, and the row in its middle is chosen. */
export function WheelColumn({ label, rows, index, onTurn, width }: WheelColumnProps) {
  const list = useRef<ScrollView>(null);
  const at = useRef(index);
  const show = () => list.current?.scrollTo({ y: at.current * ROW, animated: false });

  // The index also changes without a scroll: a shorter month moves the day, and so does the last allowed date.
  useEffect(() => {
    if (at.current === index) return;
    at.current = index;
    list.current?.scrollTo({ y: index * ROW, animated: false });
  }, [index]);

  const turn = (to: number) => {
    if (to === at.current || to < 0 || to >= rows.length) return;
    at.current = to;
    onTurn(to);
  };
  return (
    <View
      accessible
      accessibilityRole="adjustable"
      accessibilityLabel={label}
      accessibilityValue={{ text: rows[index] }}
      accessibilityActions={[{ name: "increment" }, { name: "decrement" }]}
      onAccessibilityAction={({ nativeEvent }) => {
        const to = index + (nativeEvent.actionName === "increment" ? 1 : -1);
        if (rows[to] !== undefined) onTurn(to);
      }}
      style={{ flex: width }}
    >
      <ScrollView
        ref={list}
        nestedScrollEnabled
        showsVerticalScrollIndicator={false}
        snapToInterval={ROW}
        scrollEventThrottle={16}
        contentContainerStyle={styles.rows}
        onContentSizeChange={show}
        onScroll={({ nativeEvent }) => turn(Math.round(nativeEvent.contentOffset.y / ROW))}
      >
        {rows.map((text, row) => (
          <Row key={text} text={text} chosen={row === index} />
        ))}
      </ScrollView>
    </View>
  );
}

const Row = memo(function Row({ text, chosen }: { text: string; chosen: boolean }) {
  return (
    <View style={styles.row}>
      <Text variant="big" color={chosen ? "text" : "greyDark"} numberOfLines={1}>
        {text}
      </Text>
    </View>
  );
});

const styles = StyleSheet.create({
  rows: { paddingVertical: SIDE_ROWS * ROW },
  row: { height: ROW, alignItems: "center", justifyContent: "center" },
});
