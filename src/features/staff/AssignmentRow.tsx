import { isOne } from "../../core/roles";
import { Box, inkFor, Text } from "../../core/theme";
import { formatDateTime } from "../../helpers/dates";
import type { SchoolAssignment } from "./records";

const day = (date?: string | null) => formatDateTime(date, "YYYY-MM-DD");

/** A school at which a teacher works or has worked. The present one is highlighted. */
export function AssignmentRow({ post: { school_name, start, end, active } }: { post: SchoolAssignment }) {
  const isPresent = isOne(active);
  return (
    <Box padding="m" borderRadius="s" backgroundColor={isPresent ? "primary" : "greyLight"}>
      <Text variant="bold" color={isPresent ? inkFor("primary") : "black"}>
        {school_name}
      </Text>
      <Text variant="caption" color={isPresent ? inkFor("primary") : "greyDark"}>
        {`${day(start)} - ${day(end) || "Sampai Sekarang"}`}
      </Text>
    </Box>
  );
}
