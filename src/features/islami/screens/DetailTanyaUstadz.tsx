import { Container } from "../../../components/page/Container";
import type { ScreenProps } from "../../../components/page/routes";
import { ScrollView } from "../../../components/page/ScrollView";
import { Box, Text } from "../../../core/theme";
import { Poster } from "../learning/Poster";
import { isAnswered } from "../learning/question";
import { TopicNames } from "../learning/TopicNames";
import type { ExpertQuestion } from "../records";

/** A question with an ustadz's answer. */
export default function DetailTanyaUstadz({ route }: ScreenProps<{ data: ExpertQuestion }>) {
  const { data: question } = route.params;
  return (
    <Container>
      <ScrollView>
        <Poster address={question.thumbnail} />
        <Box padding="m" gap="m">
          <Text variant="title_2">{question.title}</Text>
          <TopicNames topics={question.learn_from_expert_topics} />
          {isAnswered(question) && (
            <Box>
              <Text variant="bold">Dijawab Oleh :</Text>
              <Text variant="body_2">{`- ${question.expert || "Belum ada Penjawab"}`}</Text>
            </Box>
          )}
          <Passage title="Deskripsi" text={question.description} />
          {!!question.answer && <Passage title="Jawaban" text={question.answer} />}
          {!!question.answer_references && <Passage title="Referensi" text={question.answer_references} />}
        </Box>
      </ScrollView>
    </Container>
  );
}

const Passage = ({ title, text }: { title: string; text: string }) => (
  <Box gap="xs">
    <Text variant="bold">{title}</Text>
    <Text variant="body_2" textAlign="justify">
      {text}
    </Text>
  </Box>
);
