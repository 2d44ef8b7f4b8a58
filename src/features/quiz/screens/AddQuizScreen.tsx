import { useFocusEffect } from "@react-navigation/native";
import { useCallback } from "react";
import { Container } from "../../../components/page/Container";
import { Loaded } from "../../../components/page/Loaded";
import type { ScreenProps } from "../../../components/page/routes";
import { refresh, useQuery } from "../../../core/queries";
import { Text } from "../../../core/theme";
import { EndPage } from "../exam/EndPage";
import { ExamBar } from "../exam/ExamBar";
import { Wizard } from "../exam/Wizard";
import type { Exam } from "../records";
import { getQuiz } from "../requests";

/** Where the user takes an exam. If the service sends none, the user has handed it in already. */
export default function AddQuizScreen({ route }: ScreenProps<{ survey: Exam }>) {
  const { id, exam_name } = route.params.survey;
  const exam = useQuery({
    ...getQuiz(id),
    loginedOnly: true,
    cacheTime: 0,
    staleTime: Number.POSITIVE_INFINITY,
  });
  useFocusEffect(useCallback(() => refresh("exam"), []));
  const taken = !exam.data && !exam.isLoading && !exam.error;
  return (
    <Container>
      {taken ? (
        <EndPage title="Quiz">
          <Text variant="body_2" textAlign="center">
            Anda telah mengikuti
          </Text>
          <Text variant="title_1" color="primary" textAlign="center">
            {exam_name}
          </Text>
        </EndPage>
      ) : (
        <>
          {exam.error && !exam.data && <ExamBar title="Ujian" back />}
          <Loaded read={exam}>{(questions) => <Wizard exam={questions} />}</Loaded>
        </>
      )}
    </Container>
  );
}
