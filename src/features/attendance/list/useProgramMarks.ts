import { useCallback, useRef, useState } from "react";
import { showToast } from "../../../core/messages";
import { useMutation } from "../../../core/mutations";
import { queryClient } from "../../../core/queries";
import { useUser } from "../../../core/user";
import type { AttendanceRow, Mark } from "../../evaluation";
import { listName, saveAttendance } from "../requests";
import { askToSave, SAVED, tellSaved } from "./askToSave";
import { attendanceBody, type Meeting } from "./body";
import { markLine } from "./markLine";
import { type Marks, marked, noMarks, withMark, without } from "./marks";
import { usePupils } from "./usePupils";

type Id = AttendanceRow["id"];

/** A programme's pupils, of whom each change is saved when it is made, after a question. */
export function useProgramMarks(meeting: Meeting) {
  const { user } = useUser();
  const [marks, show] = useState(noMarks);
  const now = useRef({ marks, rows: undefined as AttendanceRow[] | undefined }).current;
  /** What was agreed to of each pupil since their row came, the latest last. */
  const agreed = useRef(new Map<Id, Mark[]>()).current;
  /** Whose changes wait for the answer to the open question. */
  const asked = useRef(new Set<Id>()).current;
  const set = (next: Marks) => {
    now.marks = next;
    show(next);
  };

  const [send, { isLoading }] = useMutation<unknown, { body: object; onTaken?: () => void }>({
    ...saveAttendance("program"),
    onSuccess: (_, { onTaken }) => onTaken?.(),
  });
  // Apart, or it would take away the message that a mark was refused.
  const [sendAll] = useMutation<unknown, { body: object }>(saveAttendance("program"));
  const list = listName(meeting.item);
  const line = markLine(list);

  /** A tutor's list says at once who belongs to it, but nothing of whoever is being marked meanwhile. */
  const introduce = (rows: AttendanceRow[]) => {
    // Rows older than what was marked since say nothing: newer ones come by themselves.
    if (meeting.role !== "tutor" || !user || queryClient.isFetching({ queryKey: [list] })) return;
    const { answered } = line;
    line.inTurn(async () => {
      if (answered !== line.answered) return;
      const students = rows.filter(({ id }) => !now.marks.has(id));
      if (students.length) await sendAll({ body: attendanceBody(meeting, user, { students, present_students: [] }) });
    });
  };
  const read = usePupils(meeting, introduce);
  now.rows = read.data;

  const forget = (id: Id, mark: Mark) => agreed.set(id, agreed.get(id)?.filter((one) => one !== mark) ?? []);
  /** The status as it was agreed to last; a note stays for the next time. */
  const takeBack = (id: Id) => {
    const { notes } = now.marks.get(id) ?? {};
    const former = { ...agreed.get(id)?.at(-1), ...(notes !== undefined && { notes }) };
    const rest = new Map(now.marks);
    rest.delete(id);
    set(Object.keys(former).length ? rest.set(id, former) : rest);
  };

  const save = (id: Id) => {
    const row = now.rows?.find((one) => one.id === id);
    const mark = now.marks.get(id);
    if (!row || !mark) return;
    if (!user) {
      takeBack(id);
      return showToast("User tidak ditemukan");
    }
    const body = attendanceBody(meeting, user, { students: [marked(row, now.marks)], present_students: [] });
    agreed.set(id, [...(agreed.get(id) ?? []), mark]);
    line.inTurn(async () => {
      let taken = false;
      await send({
        body,
        onTaken: () => {
          taken = true;
        },
      });
      line.answered++;
      if (taken) {
        if (asked.size) showToast(SAVED);
        else tellSaved(meeting);
      } else {
        forget(id, mark);
        if (now.marks.get(id) === mark) takeBack(id);
      }
      const { isError } = await read.refetch();
      if (!taken || isError) return;
      forget(id, mark);
      set(without(now.marks, new Map([[id, mark]])));
    });
  };

  const change = (id: Id, part: Mark) => {
    set(withMark(now.marks, id, part));
    const open = asked.size > 0;
    asked.add(id);
    // What is changed while the question is open is part of it.
    if (open) return;
    const answer = (act: (id: Id) => void) => () => {
      const ids = [...asked];
      asked.clear();
      ids.forEach(act);
    };
    askToSave(answer(save), answer(takeBack));
  };
  const latest = useRef(change);
  latest.current = change;
  return { read, marks, isLoading, change: useCallback((id: Id, part: Mark) => latest.current(id, part), []) };
}
