import { useRef, useState } from "react";
import { showFailureSoon, showToast } from "../../../core/messages";
import { useTask } from "../../../core/useTask";
import type { LeaveParams } from "../records";
import { bodyOf, type Draft, isComplete } from "./draft";
import type { StaffLeave } from "./records";
import { hasOptions, nameOf, nothing, type Target, targetOf, targetsOf, without } from "./targets";
import { useLeaveSender } from "./useLeaveSender";

/** Sends a request for leave for each chosen place. Places whose request has failed stay chosen, for the next try. */
export function useSubmission(params: LeaveParams, leave: StaffLeave | undefined, onDone: () => void) {
  const [chosen, setChosen] = useState(nothing);
  /** The names of the places whose requests were sent, and of those whose requests have failed. */
  const [sent, setSent] = useState<string[]>([]);
  const [failed, setFailed] = useState<string[]>([]);
  const { send, takeBack } = useLeaveSender(params, leave);
  const [run, busy] = useTask();
  // After the form was saved, a tap may still reach it while it slides away.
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
