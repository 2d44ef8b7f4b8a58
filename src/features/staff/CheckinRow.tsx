import { Box, Text } from "../../core/theme";
import { formatDateTime } from "../../helpers/dates";
import type { CheckinRecord } from "./records";

/**
 * The academic service sends a place as an object, the employee service as a list with one object or only as
 * `place_name`.
 */
export const placeOf = ({ place }: CheckinRecord) => (Array.isArray(place) ? place[0] : place);

/** A day's check-in: where and when. */
export const CheckinRow = ({ day }: { day: CheckinRecord }) => (
  <Box padding="m" borderRadius="s" backgroundColor="background">
    <Text variant="bold">{`Checkin di ${placeOf(day)?.name ?? day.place_name ?? ""}`}</Text>
    <Text variant="overline">{formatDateTime(day.start, "YYYY-MM-DD HH.mm")}</Text>
  </Box>
);
