import { useNavigation } from "@react-navigation/native";
import { useState } from "react";
import { showAlert, showFailureSoon, showToast } from "../../../core/messages";
import { useCreate } from "../../../core/useCreate";
import { useLeave } from "../../../core/useLeave";
import { useUser } from "../../../core/user";
import { formatDateTime } from "../../../helpers/dates";
import { isSameValue } from "../../../helpers/merge";
import { titleOf } from "../day/entries";
import type { ScheduleParams } from "../records";
import { newJournal, type SavedJournal, scheduleDetail, weekdaySchedules } from "../requests";
import { type Draft, diaries, emptyDraft } from "./diaries";
import { useWrittenJournal } from "./useWrittenJournal";

export interface DiaryParams extends ScheduleParams {
  /** The journal, if it was written before. Then it can only be read. */
  initialData?: SavedJournal;
}

/** The draft of a new journal, and how to save it. */
export function useDiary(of: "course" | "program", params: DiaryParams, close: () => void) {
  const { user } = useUser();
  const { item, selectedDate } = params;
  const [draft, setDraft] = useState(emptyDraft);
  const leave = useLeave(!isSameValue(draft, emptyDraft));
  const navigation = useNavigation();
  const [askWritten] = useWrittenJournal(params);
  const [send, { isLoading }] = useCreate({
    ...newJournal(of),
    refreshes: [
      scheduleDetail(params).name,
      weekdaySchedules(of === "course" ? "teacher" : "tutor", selectedDate).name,
    ],
    onSuccess: () =>
      showAlert({
        alertType: "success",
        title: "Jurnal berhasil disimpan !!!",
        message: `Anda telah mengisi Jurnal Mengajar ${titleOf(item)} pada ${formatDateTime(selectedDate, "DD MMMM YYYY , HH:mm")}`,
        btnLabel: "Selesai",
        onPress: () => void leave(close),
      }),
    // The service may have refused because this lesson or meeting has a journal already. There can be only one, and it
    // can't be changed, so the screen shows it.
    onError: (message) => {
      showFailureSoon(message);
      askWritten((initialData) => {
        if (!initialData) return;
        setDraft(emptyDraft);
        navigation.setParams({ initialData } as object);
      });
    },
    onUnknown: showFailureSoon,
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
