import type { ReactNode } from "react";
import { Box, Text } from "../../../core/theme";
import type { Subject } from "../subject";

/** Names the course at the top of a form. */
export const CourseBand = ({ subject, children }: { subject: Subject; children?: ReactNode }) => (
  <Box flexDirection="row" alignItems="center" justifyContent="space-between" gap="m" backgroundColor="white">
    <Text variant="title_2" flexShrink={1}>
      {subject.course?.name}
    </Text>
    {children}
  </Box>
);
