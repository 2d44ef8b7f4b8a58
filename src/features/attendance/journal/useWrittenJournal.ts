import { showFailure } from "../../../core/messages";
import { useQuery } from "../../../core/queries";
import { useTask } from "../../../core/useTask";
import { useThere } from "../../../core/useThere";
import type { ScheduleParams } from "../records";
import { type SavedJournal, scheduleDetail } from "../requests";

/**
 * Tells the journal of a lesson or a meeting, or that there is none. Whoever asks waits until that is known, so that no
 * second one is written.
 */
export function useWrittenJournal(params: ScheduleParams) {
  const { data, isFetching, refetch } = useQuery({ ...scheduleDetail(params), showError: false });
  const [run, isAsking] = useTask();
  const there = useThere();
  const ask = (tell: (journal?: SavedJournal) => void) =>
    run(async () => {
      let known = data;
      if (isFetching || data === undefined) {
        const { data: reply, error } = await refetch({ cancelRefetch: false });
        if (!there.current) return;
        if (error || !reply) return showFailure(error?.message || "Data tidak dapat dimuat.");
        known = reply.data;
      }
      tell(known?.teaching_journal ?? known?.tutoring_journal ?? undefined);
    });
  return [ask, isAsking] as const;
}
