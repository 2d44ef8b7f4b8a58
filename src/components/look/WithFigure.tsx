import type { ReactNode } from "react";
import { Box } from "../../core/theme";

interface WithFigureProps {
  /** The text with the amount or the score. */
  figure: ReactNode;
  children: ReactNode;
}

/** Texts with an amount or a score at their right. If both don't fit beside each other, the figure stands below. */
export const WithFigure = ({ figure, children }: WithFigureProps) => (
  <Box flex={1} flexDirection="row" flexWrap="wrap" alignItems="center" columnGap="s">
    <Box flex={1} minWidth={112}>
      {children}
    </Box>
    {figure}
  </Box>
);
