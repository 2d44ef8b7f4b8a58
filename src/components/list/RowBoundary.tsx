import type { ReactNode } from "react";
import { Text } from "../../core/theme";
import { Boundary } from "../page/Boundary";

interface RowBoundaryProps {
  item: unknown;
  children: () => ReactNode;
}

// Said in its place: a list that left it out would pass for complete.
const lost = () => (
  <Text variant="body_2" color="greyDark" padding="m">
    Data ini tidak dapat ditampilkan.
  </Text>
);

/** Draws one row of a list. One that can't be drawn costs no other. */
export const RowBoundary = ({ item, children }: RowBoundaryProps) => (
  <Boundary of={item} instead={lost}>
    {children}
  </Boundary>
);
