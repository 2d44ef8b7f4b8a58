import type { BoxProps } from "@shopify/restyle";
import { memo } from "react";
import { Box, type Theme } from "../../core/theme";

/** The grey band between two sections. */
export const Spacing = memo((props: BoxProps<Theme>) => <Box height={8} backgroundColor="greyLight" {...props} />);
