import { Icons } from "../../components/look/Icons";
import { Tap } from "../../components/look/Tap";
import { Box, inks, Text } from "../../core/theme";
import type { LectureAttendance } from "./records";
import { lectureStatuses } from "./statuses";

interface StudentRowProps {
  student: LectureAttendance;
  onPress: () => void;
  onDelete: () => void;
}

/** A student at a lecture. A tap opens the dialog that sets the attendance status. */
export function StudentRow({ student, onPress, onDelete }: StudentRowProps) {
  const { name } = student;
  const status = lectureStatuses[student.status];
  return (
    <Box flexDirection="row" alignItems="center" backgroundColor="white">
      <Tap onPress={onPress} style={{ flex: 1, padding: 16 }}>
        <Text variant="subtitle_2">{name}</Text>
        <Text variant="caption">{student.nis}</Text>
        {status && (
          <Text variant="smallbold" color={status.color}>
            {status.label}
          </Text>
        )}
      </Tap>
      <Box padding="m">
        <Icons.Feather name="trash-2" size={20} color={inks.danger} label={`Hapus ${name}`} onPress={onDelete} />
      </Box>
    </Box>
  );
}
