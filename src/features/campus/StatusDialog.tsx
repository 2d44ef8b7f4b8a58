import { Tap } from "../../components/look/Tap";
import { Answers } from "../../components/window/Answers";
import { Box, Text } from "../../core/theme";
import type { LectureAttendance } from "./records";
import { lectureStatuses } from "./statuses";

interface StatusDialogProps {
  student: LectureAttendance;
  picked: string;
  onPick: (status: string) => void;
  isSending: boolean;
  onSave: () => void;
  onClose: () => void;
}

/** The dialog that sets a student's attendance status at a lecture. */
export function StatusDialog({ student, picked, onPick, isSending, onSave, onClose }: StatusDialogProps) {
  const now = lectureStatuses[student.status];
  return (
    <Box backgroundColor="white" borderRadius="m" padding="m" gap="m">
      <Text variant="body_2" textAlign="center">
        Tetapkan Status Kehadiran Peserta Berikut
      </Text>
      <Box alignItems="center">
        <Text variant="bold" textAlign="center">
          {student.name}
        </Text>
        <Text variant="caption">{student.nis}</Text>
        <Text variant="caption">
          {"Status - "}
          <Text variant="smallbold" color={now?.color}>
            {now?.label}
          </Text>
        </Text>
      </Box>
      <Box flexDirection="row" flexWrap="wrap" accessibilityRole="radiogroup">
        {Object.entries(lectureStatuses).map(([status, look]) => {
          const checked = status === picked;
          return (
            <Tap
              key={status}
              role="radio"
              aria-checked={checked}
              onPress={() => onPick(status)}
              style={{ width: "50%", padding: 12, alignItems: "center" }}
            >
              <Text
                variant="bold"
                color={checked ? look?.color : "text"}
                style={checked && { textDecorationLine: "underline" }}
              >
                {look?.choice}
              </Text>
            </Tap>
          );
        })}
      </Box>
      <Answers back="Batal" label="Tetapkan" loading={isSending} onPress={onSave} onBack={onClose} />
    </Box>
  );
}
