import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { COLUMN_WIDTH } from "../../core/screen";

interface ColumnProps {
  children: ReactNode;
  /** The colour on both sides of the column. */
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
  // Hides the part of a sliding page that is still outside of the column.
  column: { flex: 1, width: "100%", maxWidth: COLUMN_WIDTH, overflow: "hidden" },
});
