import { Container } from "../../../components/page/Container";
import type { ScreenProps } from "../../../components/page/routes";
import { Tabs } from "../../../components/page/Tabs";
import type { GuardianStudent } from "../../students";
import { ScoreTab } from "../scores/ScoreTab";

/** A pupil's results at school. */
export default function SantriNilai({ route }: ScreenProps<{ data: GuardianStudent }>) {
  const student = route.params.data;
  return (
    <Container backgroundColor="background">
      <Tabs
        key={student.id}
        tabs={[
          { name: "Bulanan", content: <ScoreTab view="month" student={student} /> },
          { name: "Tahunan", content: <ScoreTab view="period" student={student} /> },
        ]}
      />
    </Container>
  );
}
