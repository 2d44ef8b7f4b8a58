import { WholeList } from "../../../components/list/WholeList";
import { Row } from "../../../components/look/Row";
import { Container } from "../../../components/page/Container";
import { Loaded } from "../../../components/page/Loaded";
import { useList, useQuery } from "../../../core/queries";
import { lessonPupils, weekdaySchedules } from "../../attendance";
import type { AttendanceRow, ScheduleItem } from "../../evaluation";
import { unopenedScreens } from "../unopened";

/** Opens screens that no other screen leads to, for the first lesson that the user teaches today. */
export default function Lesson() {
  const read = useList(weekdaySchedules("teacher", new Date()));
  return <Loaded<ScheduleItem[]> read={read}>{([lesson]) => lesson && <Screens lesson={lesson} />}</Loaded>;
}

function Screens({ lesson }: { lesson: ScheduleItem }) {
  const read = useQuery(lessonPupils({ item: lesson, day: new Date() }));
  const { attendance_students: [pupil] = [] } = (read.data ?? {}) as { attendance_students?: AttendanceRow[] };
  return (
    <Container>
      <WholeList
        read={{ ...read, data: pupil && unopenedScreens(pupil, lesson) }}
        renderItem={({ item: { label, onPress } }) => <Row title={label} onPress={onPress} />}
      />
    </Container>
  );
}
