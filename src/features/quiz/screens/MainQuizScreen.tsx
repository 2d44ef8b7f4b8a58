import { useFocusEffect } from "@react-navigation/native";
import { useCallback } from "react";
import { PagedList } from "../../../components/list/PagedList";
import { Container } from "../../../components/page/Container";
import type { ScreenProps } from "../../../components/page/routes";
import { StateContent } from "../../../components/page/StatePage";
import { navigate } from "../../../core/navigation";
import { refresh } from "../../../core/queries";
import { type GuardianStudent, StudentGate } from "../../students";
import { ExamRow } from "../ExamRow";
import { getQuizList } from "../requests";

/** The exams for a pupil's class. `StudentGate` first loads the pupil, whose record names the class. */
export default function MainQuizScreen({ route }: ScreenProps<{ data: Pick<GuardianStudent, "id"> }>) {
  useFocusEffect(useCallback(() => refresh("exam_list"), []));
  return (
    <Container backgroundColor="background">
      <StudentGate id={route.params.data.id}>
        {(student) => (
          <PagedList
            query={{ ...getQuizList(student), pagination: false }}
            contentContainerStyle={{ paddingVertical: 16 }}
            renderItem={({ item }) => <ExamRow exam={item} />}
            emptyIlustration={
              <StateContent
                animation="survey"
                title="Belum ada Quiz yang tersedia saat ini"
                text="Muat ulang halaman ini untuk mendapatkan info Quiz terbaru."
                button={{
                  label: "Lihat Riwayat Quiz Anda",
                  onPress: () => navigate("history"),
                  containerStyle: { marginTop: "m" },
                }}
              />
            }
          />
        )}
      </StudentGate>
    </Container>
  );
}
