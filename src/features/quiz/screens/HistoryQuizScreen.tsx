import { useFocusEffect } from "@react-navigation/native";
import { useCallback } from "react";
import { PagedList } from "../../../components/list/PagedList";
import { Row } from "../../../components/look/Row";
import { Container } from "../../../components/page/Container";
import { StateContent } from "../../../components/page/StatePage";
import { navigate } from "../../../core/navigation";
import { refresh } from "../../../core/queries";
import { formatDateTime } from "../../../helpers/dates";
import { getQuizHistory } from "../requests";

/** All exams that the user has handed in, whichever pupil they were about. */
export default function HistoryQuizScreen() {
  useFocusEffect(useCallback(() => refresh("exam_history"), []));
  return (
    <Container backgroundColor="background">
      <PagedList
        query={{ ...getQuizHistory(), pagination: false }}
        contentContainerStyle={{ paddingVertical: 16 }}
        renderItem={({ item: { survey_name, created_on, survey } }) => (
          <Row
            title={survey_name}
            titleVariant="bold"
            lines={[formatDateTime(created_on, "DD/MM/YYYY HH.mm")]}
            lineColor="greyDark"
            marginHorizontal="m"
            borderRadius="s"
            onPress={() => navigate("detail_history", { answear: survey })}
          />
        )}
        emptyIlustration={
          <StateContent
            animation="survey"
            title="Anda belum melakukan ujian apapun."
            text="Muat ulang halaman ini untuk mendapatkan riwayat ujain terbaru."
          />
        }
      />
    </Container>
  );
}
