import { Container } from "../../../components/page/Container";
import type { ScreenProps } from "../../../components/page/routes";
import { WeeklyEvaluation } from "../scores/WeeklyEvaluation";
import type { AttendanceRow, ScheduleItem } from "./records";

interface Params {
  student: AttendanceRow;
  item: ScheduleItem;
  selectedDate?: Date | string;
}

/** A pupil's daily scores in the lesson's course. */
export default function StudentEvaluation({ route: { params } }: ScreenProps<Params>) {
  return (
    <Container>
      <WeeklyEvaluation params={params} />
    </Container>
  );
}
