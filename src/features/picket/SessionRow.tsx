import { Divider } from "../../components/look/Divider";
import { Row } from "../../components/look/Row";
import { Tap } from "../../components/look/Tap";
import { Box, Text } from "../../core/theme";
import { withDashes } from "../../helpers/text";

interface SessionRowProps {
  title?: string;
  school?: string;
  teacher?: string;
  /** The class, such as "VII-A". */
  room?: string;
  /** Says what `time` means. */
  caption?: string;
  time: string;
  /** A remark at the bottom of the row, below a line. */
  note?: string;
  onPress?: () => void;
}

/** A lesson or a programme's meeting in a list, with its time on the right. */
export function SessionRow({ title, school, teacher, room, caption = "Waktu", time, note, onPress }: SessionRowProps) {
  const row = (
    <Box backgroundColor="white">
      <Row
        title={title}
        lines={[school, teacher && `Pengajar - ${teacher}`]}
        right={
          <Box alignItems="flex-end" maxWidth="45%">
            {!!room && <Text variant="bold">{room}</Text>}
            <Text variant="caption" textAlign="right">
              {caption}
            </Text>
            <Text variant="smallbold" textAlign="right">
              {time}
            </Text>
          </Box>
        }
      />
      {!!note && (
        <Box paddingHorizontal="m" paddingBottom="m" gap="s">
          <Divider />
          <Text variant="caption">{note}</Text>
        </Box>
      )}
    </Box>
  );
  return onPress ? <Tap onPress={onPress}>{row}</Tap> : row;
}

/** Gives a class as "VII-A", or nothing without a class. */
export const roomOf = ({ class_name, class_level_name }: { class_name?: string; class_level_name?: string }) =>
  class_name && [class_level_name, class_name].filter(Boolean).join("-");

/** Gives the hours as "07:30 - 08:30". */
export const hoursOf = ({ time_start, time_end }: Partial<Record<"time_start" | "time_end", string | null>>) =>
  withDashes`${time_start?.slice(0, 5)} - ${time_end?.slice(0, 5)}`;
