import { Box, inkFor, Text } from "../../core/theme";
import { withDashes } from "../../helpers/text";
import type { GuardianStudent } from "../students";

/** Names the pupil at the top of a page. */
export const StudentHead = ({ data: { name, nis, school_name, class: room } }: { data: GuardianStudent }) => (
  <Box backgroundColor="primary" borderRadius="s" marginHorizontal="m" marginTop="m" padding="m">
    <Text variant="bold" color={inkFor("primary")}>
      {`${name} ${room ? `- ${room}` : ""}`}
    </Text>
    <Text variant="caption" color={inkFor("primary")}>{withDashes`${nis} / ${school_name}`}</Text>
  </Box>
);
