import { Container } from "../../../components/page/Container";
import type { ScreenProps } from "../../../components/page/routes";
import { Tabs } from "../../../components/page/Tabs";
import { StudentGate } from "../../students";
import { RecordList } from "../records/RecordList";
import { SummaryList } from "../records/SummaryList";

/** How regularly a child came to activities, lessons and programmes. */
export default function AttendanceHistory({ route }: ScreenProps<{ student_id: number | string }>) {
  const { student_id } = route.params;
  return (
    <Container>
      <StudentGate id={student_id} type="flat">
        {(student) => (
          <Tabs
            tabs={[
              { name: "Kegiatan", content: <RecordList kind="attendance" student={student_id} /> },
              { name: "Kelas", content: <SummaryList of="course" student={student} /> },
              { name: "Program Unggulan", content: <SummaryList of="program" student={student} /> },
            ]}
          />
        )}
      </StudentGate>
    </Container>
  );
}
