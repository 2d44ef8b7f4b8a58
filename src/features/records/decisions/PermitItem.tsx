import { Verdict } from "../../../components/look/Verdict";
import { Box, Text } from "../../../core/theme";
import { formatDateTime } from "../../../helpers/dates";
import { AuthorCard } from "../AuthorCard";
import type { RecordLine, StudentRecord } from "../records";

interface PermitItemProps {
  data: StudentRecord;
  onPress: (permit: StudentRecord) => void;
}

const moment = (date: RecordLine["text"]) => formatDateTime(date, "dddd, DD MMMM YYYY HH:mm");
const small = (text: RecordLine["text"], color?: RecordLine["color"]): RecordLine => ({
  text,
  variant: "caption",
  color,
});

/** A permit as the security officers see it, who decide on it. */
export function PermitItem({ data, onPress }: PermitItemProps) {
  const { student_name, student_nis, approval, note, remarks, date_start, date_end, mahram_name } = data;
  return (
    <AuthorCard
      fill="background"
      head={
        <Box flexDirection="row" justifyContent="space-between" alignItems="flex-start" gap="s" marginBottom="xs">
          <Box flexShrink={1}>
            <Text variant="subtitle_2">{student_name}</Text>
            <Text variant="caption" color="greyText">
              {student_nis}
            </Text>
          </Box>
          <Verdict status={approval} />
        </Box>
      }
      title={note}
      lines={[
        small(remarks, "greyText"),
        small(`Pada ${moment(date_start)}`),
        small(date_end === date_start ? null : `Sampai ${moment(date_end)}`),
        small(mahram_name && `Mahrom - ${mahram_name}`),
      ]}
      reply={data.guardian_reply}
      foot={[small(`Dibuat oleh ${data.officer_name ?? ""}`), small(moment(data.created_on))]}
      onPress={() => onPress(data)}
    />
  );
}
