import { DeletionQuestion } from "../../../components/window/DeletionQuestion";
import { refresh } from "../../../core/queries";
import { useRemove } from "../../../core/useRemove";
import type { ExpertQuestion } from "../records";
import { deleteQuestion, questionList } from "../requests";

/** Asks the user whether to delete a question, and deletes it. */
export function QuestionDeletion({ question, onClose }: { question: ExpertQuestion; onClose: () => void }) {
  const [send, { isLoading }] = useRemove({
    ...deleteQuestion(question.id),
    // If no reply came, the list, which loads anew, shows whether the question was deleted.
    onSettled: () => {
      refresh(questionList().name);
      onClose();
    },
  });
  return (
    <DeletionQuestion
      question="Hapus Pertanyaan Berikut ?"
      about={[
        ["", question.title],
        ["Dengan Deskripsi", question.description],
      ]}
      loading={isLoading}
      onYes={() => send()}
      onBack={onClose}
    />
  );
}
