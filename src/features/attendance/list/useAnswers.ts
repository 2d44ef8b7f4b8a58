import { useRef, useState } from "react";

/** How the save of a pupil's mark has ended. */
interface Answer {
  name: string;
  /** Why the mark wasn't saved, or nothing if it was. */
  failure?: string;
}

/** The message about all marks that weren't saved. It names the pupils if there was more than one mark. */
function failureOf(answers: Answer[]): string | undefined {
  const failed = answers.filter(({ failure }) => failure);
  const text = [...new Set(failed.map(({ failure }) => failure))].join("\n");
  return answers.length > 1 && text ? `${failed.map(({ name }) => name).join(", ")}: ${text}` : text;
}

/** Collects the answers to marks that are sent one after another, so that one message can tell how all of them went. */
export function useAnswers() {
  const [waiting, setWaiting] = useState(0);
  /** `waiting` as it is right now, also before the next render, and the answers that the user hasn't been told yet. */
  const now = useRef({ waiting, answers: [] as Answer[] }).current;
  const count = (change: number) => {
    now.waiting += change;
    setWaiting(now.waiting);
  };
  return {
    /** Whether marks are being sent or wait for their turn. */
    isSaving: waiting > 0,
    /** Whether an answer is still to come, or the user hasn't been told of one yet. */
    areOpen: () => now.waiting > 0 || now.answers.length > 0,
    /** Called when a mark begins to wait for its turn. */
    expect: () => count(1),
    /** Called when a mark was sent. There is no answer if the user has signed out meanwhile. */
    receive: (answer?: Answer) => {
      count(-1);
      if (answer) now.answers.push(answer);
    },
    /** Once all answers have come, calls `tell` with the message about the failures, if there were any. */
    tellAll: (tell: (failure?: string) => void) => {
      if (now.waiting || !now.answers.length) return;
      const failure = failureOf(now.answers);
      now.answers = [];
      tell(failure);
    },
  };
}
