import { useRef } from "react";
import { useMutation } from "../../../core/mutations";
import { refresh } from "../../../core/queries";
import type { PageData } from "../../../core/records";
import { useCreate } from "../../../core/useCreate";
import { useUser } from "../../../core/user";
import type { ExpertQuestion } from "../records";
import { type Question, questionList, saveQuestion } from "../requests";
import { isAsker, reads } from "./question";

interface Sent {
  body: Question;
}

/** Saves what the form holds: a new question, or a change of the one with this id. */
export function useQuestionWriter(id: number | undefined, onSaved: () => void) {
  const { user } = useUser();
  /** One of these may have arrived although no answer came. */
  const sent = useRef<Question[]>([]).current;
  const [create, creating] = useCreate<ExpertQuestion, PageData<ExpertQuestion>, Sent>({
    ...saveQuestion(),
    held: { ...questionList(), params: { pagination: false } },
    certain: true,
    find: (questions) =>
      questions.find((question) => isAsker(question, user) && sent.some((earlier) => reads(question, earlier))),
    amend: (question, { body }) =>
      sent.every((earlier) => JSON.stringify(earlier) === JSON.stringify(body))
        ? undefined
        : { ...saveQuestion(question.id), body },
    onSuccess: onSaved,
  });
  const [change, changing] = useMutation<ExpertQuestion, Sent>({
    ...saveQuestion(id),
    onSuccess: onSaved,
    onSettled: () => refresh(questionList().name),
  });
  const save = (body: Question) => {
    if (id) return change({ body });
    sent.push(body);
    return create({ body });
  };
  return [save, creating.isLoading || changing.isLoading] as const;
}
