import { type ReactNode, useState } from "react";
import { ScrollView, StyleSheet, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { useColumn } from "../../core/screen";
import type { Place } from "./useAnchor";

interface BubbleProps {
  /** Where the element is at which the bubble points. Until that is known, the bubble is invisible. */
  anchor?: Place;
  side: "top" | "bottom";
  shift?: number;
  children: ReactNode;
}

const GAP = 12;
const ARROW = 14;
const DIM = "rgba(0, 0, 0, 0.5)";

/** A bubble that points at an element and darkens everything else. It fits into the window, however long its text. */
export function Bubble({ anchor, side, shift = 0, children }: BubbleProps) {
  const column = useColumn();
  const insets = useSafeAreaInsets();
  const [height, setHeight] = useState(0);
  const { x, y, width, height: tall } = anchor ?? { x: 0, y: 0, width: 0, height: 0 };

  const [highest, lowest] = [insets.top + GAP, column.height - insets.bottom - GAP];
  const wanted = (side === "top" ? y - GAP - height : y + tall + GAP) + shift;
  const top = Math.max(highest, Math.min(wanted, lowest - height));
  const middle = Math.max(2 * GAP, Math.min(x + width / 2 - GAP, column.width - 4 * GAP));
  const dimmed = [
    { top: 0, left: 0, right: 0, height: Math.max(0, y) },
    { top: y + tall, left: 0, right: 0, bottom: 0 },
    { top: y, height: tall, left: 0, width: Math.max(0, x) },
    { top: y, height: tall, left: x + width, right: 0 },
  ];
  const ready = anchor && height > 0;
  return (
    <>
      {dimmed.map((style, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: four sides that never change places
        <View key={index} pointerEvents="none" style={[styles.dimmed, style]} />
      ))}
      <View
        onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
        style={[styles.bubble, { top, maxHeight: lowest - highest, opacity: ready ? 1 : 0 }]}
      >
        <View style={[styles.arrow, { left: middle }, side === "top" ? { bottom: -ARROW / 3 } : { top: -ARROW / 3 }]} />
        <ScrollView bounces={false} contentContainerStyle={styles.content}>
          {children}
        </ScrollView>
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  dimmed: { position: "absolute", backgroundColor: DIM },
  bubble: { position: "absolute", left: GAP, right: GAP, backgroundColor: "white", borderRadius: 8 },
  content: { padding: 16 },
  arrow: {
    position: "absolute",
    width: ARROW,
    height: ARROW,
    marginLeft: -ARROW / 2,
    backgroundColor: "white",
    transform: [{ rotate: "45deg" }],
  },
});
