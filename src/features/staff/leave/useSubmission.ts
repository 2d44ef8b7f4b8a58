import { useRef, useState } from "react";
import { showFailureSoon, showToast } from "../../../core/messages";
import { useTask } from "../../../core/useTask";
import type { LeaveParams } from "../records";
import { bodyOf, type Draft, isComplete } from "./draft";
import type { StaffLeave } from "./records";
import { hasOptions, nameOf, nothing, type Target, targetOf, targetsOf, without } from "./targets";
import { useLeaveSender } from "./useLeaveSender";

/** Asks every chosen place for leave. Those that failed stay chosen, for the next try. */
export function useSubmission(params: LeaveParams, leave: StaffLeave | undefined, onDone: () => void) {
  const [chosen, setChosen] = useState(nothing);
  /** Names of places, by what came of their request. */
  const [sent, setSent] = useState<string[]>([]);
  const [failed, setFailed] = useState<string[]>([]);
  const { send, takeBack } = useLeaveSender(params, leave);
  const [run, busy] = useTask();
  // A last tap reaches the form while it slides away.
  const closed = useRef(false);

  const sendTo = async (target: Target, draft: Draft) => {
    const failure = await send({ ...target, ...bodyOf(draft) });
    const name = nameOf(target);
    const add = (names: string[]) => (name ? [...names, name] : names);
    if (failure !== undefined) setFailed(add);
    else {
      setSent(add);
      setChosen((before) => without(before, target));
    }
    return failure;
  };

  const submit = (draft: Draft) =>
    run(async () => {
      if (closed.current) return;
      setSent([]);
      setFailed([]);
      const targets = leave ? [targetOf(leave)] : hasOptions(params) ? targetsOf(params, chosen) : [{}];
      if (!targets.length) return showToast("Pilih tujuan perizinan.");
      if (!isComplete(draft)) return showToast("Lengkapi data terlebih dahulu");
      const sendAll = () => Promise.all(targets.map((target) => sendTo(target, draft)));
      const failure = (await takeBack(targets)) ?? (await sendAll()).find((outcome) => outcome !== undefined);
      if (failure === undefined) {
        closed.current = true;
        onDone();
      } else if (failure) showFailureSoon(failure);
    });

  return { chosen, setChosen, sent, failed, submit, busy };
}
