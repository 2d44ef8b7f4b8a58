import { Box, inkFor, Text } from "../../core/theme";
import { formatDateTime } from "../../helpers/dates";
import type { SchoolAssignment } from "./records";

const day = (date?: string | null) => formatDateTime(date, "YYYY-MM-DD");

/** Where a teacher works or has worked; the present post stands out. */
export function AssignmentRow({ post: { school_name, start, end, active } }: { post: SchoolAssignment }) {
  const now = Number(active) === 1;
  return (
    <Box padding="m" borderRadius="s" backgroundColor={now ? "primary" : "greyLight"}>
      <Text variant="bold" color={now ? inkFor("primary") : "black"}>
        {school_name}
      </Text>
      <Text variant="caption" color={now ? inkFor("primary") : "greyDark"}>
        {`${day(start)} - ${day(end) || "Sampai Sekarang"}`}
      </Text>
    </Box>
  );
}
