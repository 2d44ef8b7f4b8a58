import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { COLUMN_WIDTH } from "../../core/screen";

interface ColumnProps {
  children: ReactNode;
  /** The colour beside it. */
  beside?: string;
}

/** Keeps the application in the middle of a tablet's window. In a browser `body` does the same already. */
export const Column = ({ children, beside }: ColumnProps) => (
  <View style={[styles.window, { backgroundColor: beside }]}>
    <View style={styles.column}>{children}</View>
  </View>
);

const styles = StyleSheet.create({
  window: { flex: 1, alignItems: "center" },
  // What slides in from the side comes from the column's edge.
  column: { flex: 1, width: "100%", maxWidth: COLUMN_WIDTH, overflow: "hidden" },
});
