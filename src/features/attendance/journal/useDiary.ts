import { useNavigation } from "@react-navigation/native";
import { useRef, useState } from "react";
import { showAlert, showToast } from "../../../core/messages";
import { refresh } from "../../../core/queries";
import { useCreate } from "../../../core/useCreate";
import { useUser } from "../../../core/user";
import { useThere } from "../../../core/useThere";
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
  const navigation = useNavigation();
  const there = useThere();
  /** With the draft that each attempt sent; one of them may be there although no answer came. */
  const sent = useRef(new Set<Draft>()).current;
  const found = useRef(false);
  const [send, { isLoading }] = useCreate({
    ...newJournal(of),
    held: scheduleDetail(params),
    find: ([detail]) => {
      const journal = detail?.teaching_journal ?? detail?.tutoring_journal ?? undefined;
      found.current = !!journal;
      return journal;
    },
    onSuccess: (initialData) => {
      // A journal can't be changed: whoever has typed on since sees what it says.
      if (found.current && sent.size > 1) {
        setDraft(emptyDraft);
        if (there.current) navigation.setParams({ initialData } as object);
        return showToast("Anda telah mengisi jurnal");
      }
      showAlert({
        alertType: "success",
        title: "Jurnal berhasil disimpan !!!",
        message: `Anda telah mengisi Jurnal Mengajar ${titleOf(item)} pada ${formatDateTime(selectedDate, "DD MMMM YYYY , HH:mm")}`,
        btnLabel: "Selesai",
        // Whoever has gone on meanwhile stays there.
        onPress: () => there.current && withoutAsking(leave),
      });
      refresh(weekdaySchedules(of === "course" ? "teacher" : "tutor", selectedDate).name);
    },
  });
  const save = () => {
    const { missing, body } = diaries[of];
    const fault = user ? missing(draft, params) : "User tidak ditemukan";
    if (fault) showToast(fault);
    else if (user) {
      sent.add(draft);
      send({ body: body(draft, params, user) });
    }
  };
  const change = (part: Partial<Draft>) => setDraft((before) => ({ ...before, ...part }));
  return { draft, change, save, isLoading };
}
