import { useQuery } from "../../../core/queries";
import { useLeave } from "../../../core/useLeave";
import { tellUnread, useReader } from "../../../core/useReader";
import { useTask } from "../../../core/useTask";
import { recordOf } from "../../../helpers/rows";
import type { ScheduleParams } from "../records";
import { type SavedJournal, scheduleDetail } from "../requests";

/**
 * Finds out whether the journal of a lesson or a meeting exists. `ask` calls `tell` with the journal, or with nothing
 * if there is none, but not before that is known: otherwise the user would write a second one. If the user has left the
 * screen meanwhile, nothing is called.
 */
export function useWrittenJournal(params: ScheduleParams) {
  const detail = scheduleDetail(params);
  useQuery({ ...detail, showError: false });
  const read = useReader();
  const [run, isAsking] = useTask();
  const leave = useLeave();
  const ask = (tell: (journal?: SavedJournal) => void) =>
    run(() =>
      read(detail).then(
        (known) => void leave(() => tell(recordOf(known?.teaching_journal) ?? recordOf(known?.tutoring_journal))),
        (error) => void leave(() => tellUnread(error)),
      ),
    );
  return [ask, isAsking] as const;
}
