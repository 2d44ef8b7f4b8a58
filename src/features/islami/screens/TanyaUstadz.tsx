import { useState } from "react";
import { Container } from "../../../components/page/Container";
import { FloatingButton } from "../../../components/page/FloatingButton";
import type { ScreenProps } from "../../../components/page/routes";
import { SubjectSheet } from "../../../components/window/SubjectSheet";
import { useReturn } from "../../../core/useReturn";
import { useUser } from "../../../core/user";
import { Feed } from "../learning/Feed";
import { QuestionCard } from "../learning/QuestionCard";
import { QuestionDeletion } from "../learning/QuestionDeletion";
import type { ExpertQuestion } from "../records";
import { questionList } from "../requests";

/** The questions that users have asked an ustadz. */
export default function TanyaUstadz({ navigation }: ScreenProps) {
  const { isLoggedIn } = useUser();
  const [toDelete, setToDelete] = useState<ExpertQuestion>();
  const list = questionList();
  useReturn(list.name);
  return (
    <Container backgroundColor="background">
      <Feed
        list={list}
        placeholder="Cari pertanyaan disini"
        renderItem={({ item: question }) => (
          <QuestionCard
            question={question}
            onPress={() => navigation.navigate("DetailTanyaUstadz", { data: question })}
            onEdit={() => navigation.navigate("BuatPertanyaan", question)}
            onDelete={() => setToDelete(question)}
          />
        )}
      />
      {isLoggedIn && (
        <FloatingButton
          iconName="add"
          label="Buat Pertanyaan"
          backgroundColor="white"
          onPress={() => navigation.navigate("BuatPertanyaan")}
        />
      )}
      <SubjectSheet subject={toDelete} setSubject={setToDelete} height="50%">
        {(question, close) => <QuestionDeletion question={question} onClose={close} />}
      </SubjectSheet>
    </Container>
  );
}
