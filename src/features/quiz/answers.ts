import { useEffect, useMemo, useState } from "react";
import { keepDraft, readDrafts, removeDrafts } from "../../core/drafts";
import { useAppSelector } from "../../core/store";
import type { Choice, Exam, ExamQuestion, QuizAnswer } from "./records";

/** A written answer has more letters than this. */
export const FEWEST_LETTERS = 20;

const keyOf = ({ id, answer_type }: ExamQuestion) => `${id}${answer_type}`;

const isComplete = (type: string, [first]: Choice[]): boolean =>
  !!first && (type !== "open_ended" || `${first.answer}`.length > FEWEST_LETTERS);

/** What an option says: the two of a yes-or-no question are sent in English. */
export const optionText = (text: string): string => ({ yes: "Ya", no: "Tidak" })[text] ?? text;

/** The answers to an exam, which the phone keeps until they are handed in. They are there once the phone has been asked. */
export function useAnswers({ exam_questions }: Exam) {
  const user_name = useAppSelector(({ main }) => main.user?.name);
  const [answers, setAnswers] = useState<Record<string, QuizAnswer[]>>();
  const questions = useMemo(() => exam_questions ?? [], [exam_questions]);
  useEffect(() => {
    readDrafts(questions.map(keyOf)).then((kept = {}) => {
      const former = Object.entries(kept).map(([key, draft]) => [key, [draft].flat()]);
      setAnswers((given) => ({ ...Object.fromEntries(former), ...given }));
    });
  }, [questions]);

  const given = (question: ExamQuestion) => answers?.[keyOf(question)] ?? [];
  return {
    ready: !!answers,
    questions,
    given,
    isAnswered: (question: ExamQuestion) => isComplete(question.answer_type, given(question)),
    all: () => questions.flatMap(given),
    answer: (question: ExamQuestion, choices: Choice[]) => {
      const { exam_id: survey_id, exam_name: survey_name, id: question_id, answer_type } = question;
      const records = choices.map(({ question_option_id, answer }) => {
        const about = { user_name, survey_id, survey_name, question_id };
        return { ...about, question_option_id, answer, answer_type };
      });
      setAnswers((before) => ({ ...before, [keyOf(question)]: records }));
      if (answer_type === "multiple_answer") keepDraft(keyOf(question), records);
      else if (isComplete(answer_type, records)) keepDraft(keyOf(question), records[0]);
    },
    clear: () => removeDrafts(questions.map(keyOf)),
  };
}
