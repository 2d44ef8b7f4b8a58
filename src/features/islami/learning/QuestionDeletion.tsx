import { DeletionQuestion } from "../../../components/window/DeletionQuestion";
import { useMutation } from "../../../core/mutations";
import { refresh } from "../../../core/queries";
import type { ExpertQuestion } from "../records";
import { deleteQuestion, questionList } from "../requests";

/** Asks before a question is deleted. */
export function QuestionDeletion({ question, onClose }: { question: ExpertQuestion; onClose: () => void }) {
  const [send, { isLoading }] = useMutation({
    ...deleteQuestion(question.id),
    // The list tells what has become of it, also when no answer came.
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
