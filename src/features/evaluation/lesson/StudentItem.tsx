import { memo } from "react";
import { Badge } from "../../../components/look/Badge";
import { Icons } from "../../../components/look/Icons";
import { Row, type RowProps } from "../../../components/look/Row";
import { Tap } from "../../../components/look/Tap";
import { getAttendanceColor, getAttendanceRemark } from "../../../core/attendance";
import { navigate } from "../../../core/navigation";
import { Box, inks, Text } from "../../../core/theme";
import { idOf, nameOf, nisOf } from "../students";
import { Marks, type MarksProps } from "./Marks";
import { Note } from "./Note";
import type { AttendanceRow, Mark, ScheduleItem } from "./records";

export interface StudentItemProps extends MarksProps {
  /** What the user has marked since the row was loaded. */
  mark?: Mark;
  /** Whether the user marks the pupil, or goes on to their scores. */
  mode?: "attendance" | "evaluation";
  /** The day that the list is about. */
  day?: Date | string;
  onUpdateNote?: (id: AttendanceRow["id"], text: string) => void;
}

/** A pupil in a list of attendance. */
export const StudentItem = memo(function StudentItem({ data: row, mark, mode, day, ...props }: StudentItemProps) {
  const { onUpdateNote, ...marks } = props;
  const { lesson } = marks;
  const data = mark ? { ...row, ...mark } : row;
  const name = nameOf(data);
  const texts: RowProps = { title: name, lines: [String(nisOf(data) ?? "")], lineColor: "greyDark" };
  if (mode === "evaluation")
    return (
      <Row
        {...texts}
        head={<Presence {...data} />}
        right={<ToScores student={row} item={lesson} selectedDate={day} />}
      />
    );

  const excused = data.attendance === "excused" || data.attendance === "late";
  return (
    <Box backgroundColor="white">
      <Row {...texts} right={<Marks {...marks} data={data} name={name} />} />
      {lesson && (lesson.program || excused) && (
        <Note key={idOf(data)} value={data.notes} onChange={(text) => onUpdateNote?.(idOf(data), text)} />
      )}
    </Box>
  );
});

const Presence = ({ attendance }: AttendanceRow) => (
  <Badge
    text={getAttendanceRemark(attendance)}
    fill={getAttendanceColor(attendance)}
    variant="overline"
    alignSelf="flex-start"
    marginBottom="xs"
  />
);

interface ToScoresProps {
  student: AttendanceRow;
  item?: ScheduleItem;
  selectedDate?: Date | string;
}

function ToScores({ student, item, selectedDate }: ToScoresProps) {
  const open = () =>
    item && navigate("attendance", { screen: "student_evaluation", params: { student, item, selectedDate } });
  return (
    <Tap accessibilityRole="link" label={`Penilaian ${nameOf(student)}`} hitSlop={12} onPress={open}>
      <Box flexDirection="row" alignItems="center" gap="xs">
        <Text variant="smallbold" color="primary">
          Penilaian
        </Text>
        <Icons.Feather name="chevron-right" size={20} color={inks.primary} />
      </Box>
    </Tap>
  );
}
