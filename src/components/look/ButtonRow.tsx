import type { BoxProps } from "@shopify/restyle";
import { Children, type ReactNode } from "react";
import { Box, type Theme } from "../../core/theme";

interface ButtonRowProps extends BoxProps<Theme> {
  children: ReactNode;
}

/** Buttons that fill a row together. If their labels don't fit beside each other, the buttons stand below each other. */
export const ButtonRow = ({ children, ...box }: ButtonRowProps) => (
  <Box flexDirection="row" flexWrap="wrap" gap="s" {...box}>
    {Children.map(
      children,
      (button) =>
        button && (
          // Short labels get equal buttons, which stay as wide while one of them shows its spinner.
          <Box flexGrow={1} minWidth="30%" maxWidth="100%">
            {button}
          </Box>
        ),
    )}
  </Box>
);
