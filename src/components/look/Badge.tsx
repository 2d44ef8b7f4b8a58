import type { BoxProps } from "@shopify/restyle";
import { Box, type Color, inkFor, Text, type TextVariant, type Theme } from "../../core/theme";

interface BadgeProps extends Omit<BoxProps<Theme>, "backgroundColor"> {
  text: string | number;
  fill?: Color;
  variant?: TextVariant;
  /** What screen readers say in place of the text. */
  label?: string;
}

/** A few words or a number on a spot of colour. */
export const Badge = ({ text, fill = "danger", variant = "smallbold", label, ...box }: BadgeProps) => (
  <Box
    backgroundColor={fill}
    borderRadius="m"
    paddingHorizontal="s"
    minHeight={16}
    maxWidth="100%"
    alignItems="center"
    justifyContent="center"
    {...box}
  >
    <Text variant={variant} color={inkFor(fill)} textAlign="center" accessibilityLabel={label}>
      {text}
    </Text>
  </Box>
);
