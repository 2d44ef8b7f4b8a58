import type { ReactNode } from "react";
import { Box } from "../../../core/theme";

/** Two fields side by side. */
export const Pair = ({ children }: { children: ReactNode }) => (
  <Box flexDirection="row" gap="m">
    {children}
  </Box>
);
