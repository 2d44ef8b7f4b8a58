import type { BoxProps } from "@shopify/restyle";
import { Children, type ReactNode } from "react";
import { useColumn } from "../../core/screen";
import { Box, type Theme } from "../../core/theme";

interface ButtonRowProps extends BoxProps<Theme> {
  children: ReactNode;
}

/**
 * Buttons that fill a row together. If their labels don't fit beside each other, the buttons stand below each other.
 * Each child is one button, so don't wrap several in a fragment.
 */
export function ButtonRow({ children, ...box }: ButtonRowProps) {
  const { width } = useColumn();
  return (
    <Box flexDirection="row" flexWrap="wrap" gap="s" {...box}>
      {Children.map(
        children,
        (button) =>
          button && (
            <Box flexGrow={1} maxWidth="100%">
              {/* Short labels get equal buttons, which stay as wide while one of them shows its spinner. */}
              <Box minWidth={width / 4}>{button}</Box>
            </Box>
          ),
      )}
    </Box>
  );
}
