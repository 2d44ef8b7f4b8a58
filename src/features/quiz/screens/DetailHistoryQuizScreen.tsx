import { FlatList } from "../../../components/list/FlatList";
import { Container } from "../../../components/page/Container";
import type { ScreenProps } from "../../../components/page/routes";
import { Box, Text } from "../../../core/theme";
import { pastAnswers } from "../pastAnswers";
import type { Exam } from "../records";

/** An exam's questions with the answers that the user has handed in. */
export default function DetailHistoryQuizScreen({ route }: ScreenProps<{ answear: Exam }>) {
  return (
    <Container>
      <FlatList
        data={route.params.answear.exam_questions ?? []}
        style={{ backgroundColor: "white" }}
        contentContainerStyle={{ padding: 16, backgroundColor: "white" }}
        renderItem={({ item, index }) => {
          const Answer = pastAnswers[item.answer_type];
          return Answer ? (
            <Box gap="s">
              <Box flexDirection="row">
                <Text variant="body_1">{`${index + 1}. `}</Text>
                <Text variant="bigbold" flex={1}>
                  {item.question}
                </Text>
              </Box>
              <Answer item={item} />
            </Box>
          ) : null;
        }}
      />
    </Container>
  );
}
