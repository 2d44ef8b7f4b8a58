import { useState } from "react";
import { showAlert, showToast } from "../../../core/messages";
import { refresh } from "../../../core/queries";
import { useCreate } from "../../../core/useCreate";
import { useUser } from "../../../core/user";
import { useUnsaved } from "../../../core/useUnsaved";
import { formatDateTime } from "../../../helpers/dates";
import { titleOf } from "../day/entries";
import type { ScheduleParams } from "../records";
import { newJournal, type SavedJournal, scheduleDetail, weekdaySchedules } from "../requests";
import { type Draft, diaries, emptyDraft } from "./diaries";

export interface DiaryParams extends ScheduleParams {
  /** The journal that was written before; it can only be read. */
  initialData?: SavedJournal;
}

/** A journal that is being written. */
export function useDiary(of: "course" | "program", params: DiaryParams, leave: () => void) {
  const { user } = useUser();
  const { item, selectedDate } = params;
  const [draft, setDraft] = useState(emptyDraft);
  const withoutAsking = useUnsaved(draft !== emptyDraft);
  const [send, { isLoading }] = useCreate({
    ...newJournal(of),
    held: scheduleDetail(params),
    find: ([detail]) => detail?.teaching_journal ?? detail?.tutoring_journal ?? undefined,
    onSuccess: () => {
      showAlert({
        alertType: "success",
        title: "Jurnal berhasil disimpan !!!",
        message: `Anda telah mengisi Jurnal Mengajar ${titleOf(item)} pada ${formatDateTime(selectedDate, "DD MMMM YYYY , HH:mm")}`,
        btnLabel: "Selesai",
        onPress: () => withoutAsking(leave),
      });
      refresh(weekdaySchedules(of === "course" ? "teacher" : "tutor", selectedDate).name);
    },
  });
  const save = () => {
    const { missing, body } = diaries[of];
    const fault = user ? missing(draft, params) : "User tidak ditemukan";
    if (fault) showToast(fault);
    else if (user) send({ body: body(draft, params, user) });
  };
  const change = (part: Partial<Draft>) => setDraft((before) => ({ ...before, ...part }));
  return { draft, change, save, isLoading };
}
