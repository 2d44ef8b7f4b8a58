import type { BoxProps } from "@shopify/restyle";
import { memo, type ReactNode } from "react";
import { type StyleProp, StyleSheet, type ViewStyle } from "react-native";
import { Box, type Theme } from "../../core/theme";
import { PressArea } from "./PressArea";
import { raised } from "./raised";
import { Tap } from "./Tap";

interface CardProps extends BoxProps<Theme> {
  children?: ReactNode;
  /** Joins the card to the view above it, without a shadow between them. */
  onTop?: boolean;
  onPress?: () => void;
  /** For a card with `onPress` that also has buttons on it. A `PressName` has to name the card. */
  withButtons?: boolean;
  style?: StyleProp<ViewStyle>;
}

export const Card = memo(function Card({ children, onTop = false, onPress, withButtons, style, ...box }: CardProps) {
  const card = (
    <Box backgroundColor="white" style={[raised(3), style]} {...box}>
      {onTop && <Box backgroundColor="white" style={styles.strip} />}
      {children}
    </Box>
  );
  if (!onPress) return card;
  const Press = withButtons ? PressArea : Tap;
  return (
    <Press onPress={onPress} dim={1}>
      {card}
    </Press>
  );
});

const styles = StyleSheet.create({ strip: { position: "absolute", top: -1.7, left: 0, right: 0, height: 2 } });
