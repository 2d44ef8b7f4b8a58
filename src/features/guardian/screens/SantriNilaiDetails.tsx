import { Container } from "../../../components/page/Container";
import type { ScreenProps } from "../../../components/page/routes";
import { ScrollView } from "../../../components/page/ScrollView";
import { Hint } from "../scores/Hint";
import type { CourseScores } from "../scores/records";
import { ScoreSection } from "../scores/ScoreSection";
import { courseRows } from "../scores/sections";
import { useDescription } from "../scores/useDescription";

/** The scores of one group of courses. */
export default function SantriNilaiDetails({ route }: ScreenProps<{ title: string; data?: CourseScores }>) {
  const { describe, dialog } = useDescription();
  return (
    <Container backgroundColor="background">
      <ScrollView contentContainerStyle={{ padding: 16, gap: 16 }}>
        <Hint />
        {Object.entries(route.params.data ?? {}).map(([course, scores]) => (
          <ScoreSection key={course} title={course} rows={() => courseRows(scores)} onPress={describe} />
        ))}
      </ScrollView>
      {dialog}
    </Container>
  );
}
