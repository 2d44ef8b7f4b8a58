import type { ReactNode } from "react";
import { Box, Text } from "../../../core/theme";

/** A group of components under a title, on a page of the gallery. */
export const Section = ({ title, children }: { title: string; children: ReactNode }) => (
  <Box gap="s" marginBottom="l">
    <Text variant="title_2" accessibilityRole="header">
      {title}
    </Text>
    {children}
  </Box>
);
