import type { BoxProps } from "@shopify/restyle";
import type { ReactNode } from "react";
import { type StyleProp, StyleSheet, type TextStyle } from "react-native";
import { Box, type Color, Text, type TextVariant, type Theme } from "../../core/theme";
import { PressArea, PressName } from "./PressArea";
import { Tap } from "./Tap";

export interface RowProps extends Omit<BoxProps<Theme>, "left" | "right"> {
  left?: ReactNode;
  /** Drawn above the title. */
  head?: ReactNode;
  title?: string;
  titleVariant?: TextVariant;
  titleStyle?: StyleProp<TextStyle>;
  /** Small texts under the title. Empty texts are left out. */
  lines?: (string | null | undefined)[];
  right?: ReactNode;
  color?: Color;
  lineColor?: Color;
  onPress?: () => void;
  /** For a row with `onPress` that also has buttons beside its texts. */
  withButtons?: boolean;
  /** For a row that the user taps to choose it: whether it is chosen. */
  checked?: boolean;
  /** Only one row of the list can be chosen. */
  single?: boolean;
}

/** An entry of a list: texts, with room for a picture before them and an icon after them. */
export function Row({
  left,
  head,
  title,
  lines = [],
  right,
  onPress,
  withButtons,
  checked,
  single,
  ...props
}: RowProps) {
  const { titleVariant = "subtitle_2", titleStyle, color = "text", lineColor = color, ...box } = props;
  const row = (
    <Box flexDirection="row" alignItems="center" gap="s" padding="m" backgroundColor="white" {...box}>
      {left}
      <PressName style={[styles.words, box.flexWrap === "wrap" && styles.roomy]}>
        {head}
        <Text variant={titleVariant} color={color} style={titleStyle}>
          {title}
        </Text>
        {lines.filter(Boolean).map((line, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: two lines may say the same
          <Text key={index} variant="caption" color={lineColor}>
            {line}
          </Text>
        ))}
      </PressName>
      {right}
    </Box>
  );
  if (!onPress) return row;
  const choice = checked === undefined ? undefined : { role: single ? "radio" : "checkbox", "aria-checked": checked };
  const Press = withButtons ? PressArea : Tap;
  return (
    <Press onPress={onPress} {...(choice as object)}>
      {row}
    </Press>
  );
}

const styles = StyleSheet.create({
  words: { flex: 1 },
  // In a row that may wrap, the texts keep room for a long word, and what stands at their right moves below them.
  roomy: { minWidth: 96 },
});
