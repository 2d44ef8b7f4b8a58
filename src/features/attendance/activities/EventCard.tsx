import { Icons } from "../../../components/look/Icons";
import { Row } from "../../../components/look/Row";
import { Box, inks } from "../../../core/theme";
import { formatDate } from "../../../helpers/dates";
import type { SchoolEvent } from "../records";

const timeOf = (moment: string) => /\d\d:\d\d(:\d\d)?/.exec(moment)?.[0] ?? "-";

/** An activity's hours, such as "07:00:00 - 08:30:00". */
export function hoursOf({ start, end }: Pick<SchoolEvent, "start" | "end">): string {
  if (!start) return "Tidak ditentukan";
  return end ? `${timeOf(start)} - ${timeOf(end)}` : timeOf(start);
}

function peopleOf({ dormitory_name, school_name, class: room }: SchoolEvent) {
  const group = dormitory_name || school_name;
  return group && `Peserta: ${group}${room ? ` Kelas ${room}` : ""}`;
}

interface EventCardProps {
  event: SchoolEvent;
  onPress: () => void;
  /** Given for the user's own activities, which can be deleted. */
  onDelete?: () => void;
}

export const EventCard = ({ event, onPress, onDelete }: EventCardProps) => (
  <Box flexDirection="row" alignItems="center" paddingRight="m" backgroundColor="white" borderRadius="s">
    <Box flex={1}>
      <Row
        title={`Subjek: ${event.subject ?? ""}`}
        titleVariant="bold"
        lines={[
          `Lokasi: ${event.building ?? ""}`,
          `Tanggal: ${formatDate(event.date, true)}`,
          `Jam: ${hoursOf(event)}`,
          peopleOf(event),
        ]}
        backgroundColor="transparent"
        onPress={onPress}
      />
    </Box>
    {onDelete ? (
      <Icons.Feather
        name="trash-2"
        size={20}
        color={inks.danger}
        label={`Hapus ${event.subject ?? ""}`}
        onPress={onDelete}
      />
    ) : (
      <Icons.Feather name="chevron-right" size={20} color={inks.text} />
    )}
  </Box>
);
