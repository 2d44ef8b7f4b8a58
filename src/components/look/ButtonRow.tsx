import type { BoxProps } from "@shopify/restyle";
import { Children, type ReactNode } from "react";
import { useColumn } from "../../core/screen";
import { Box, type Theme } from "../../core/theme";

interface ButtonRowProps extends BoxProps<Theme> {
  children: ReactNode;
  /** For a row that is much narrower than the page, such as one in a dialog. */
  narrow?: boolean;
}

/**
 * Buttons that fill a row together. If their labels don't fit beside each other, the buttons stand below each other.
 * Each child is one button, so don't wrap several in a fragment.
 */
export function ButtonRow({ children, narrow, ...box }: ButtonRowProps) {
  const { width } = useColumn();
  // Short labels get equal buttons. A longer label may still take more than half of the row.
  const minWidth = narrow ? width / 4 : Math.max(width / 4, width / 2 - 54);
  return (
    <Box flexDirection="row" flexWrap="wrap" gap="s" {...box}>
      {Children.map(
        children,
        (button) =>
          button && (
            <Box flexGrow={1} maxWidth="100%">
              <Box minWidth={minWidth}>{button}</Box>
            </Box>
          ),
      )}
    </Box>
  );
}
