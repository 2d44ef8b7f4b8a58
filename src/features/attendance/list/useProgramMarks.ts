import { useCallback, useMemo, useRef, useState } from "react";
import { showFailureSoon, showToast } from "../../../core/messages";
import { useNamed } from "../../../core/page";
import { refresh } from "../../../core/queries";
import type { User } from "../../../core/records";
import { exchange, type Outcome, userNow } from "../../../core/request";
import { useLeave } from "../../../core/useLeave";
import { useUser } from "../../../core/user";
import { type AttendanceRow, idOf, type Mark, nameOf } from "../../evaluation";
import { listName, saveAttendance } from "../requests";
import { askToSave, tellSaved } from "./askToSave";
import { attendanceBody, type Meeting } from "./body";
import { markLine } from "./markLine";
import { laid, noMarks } from "./marks";
import { readClass, usePupils } from "./usePupils";

type Id = AttendanceRow["id"];

/** In milliseconds. Quick marks share a read; what is older may have been changed by a colleague. */
const RECENT = 10_000;

/** What has become of a pupil's mark. */
interface Answer {
  name: string;
  /** Why it wasn't taken. */
  failure?: string;
}

/** Whom a failure is about, unless only one was marked. */
function failureOf(answers: Answer[]): string | undefined {
  const failed = answers.filter(({ failure }) => failure);
  const text = [...new Set(failed.map(({ failure }) => failure))].join("\n");
  return answers.length > 1 && text ? `${failed.map(({ name }) => name).join(", ")}: ${text}` : text;
}

const noteIn = ({ notes }: Mark = {}): Mark | undefined => (notes === undefined ? undefined : { notes });

/** A programme's pupils, of whom each change is saved when it is made, after a question. */
export function useProgramMarks(meeting: Meeting) {
  const { user } = useUser();
  /** Over the list lies what was agreed to since it came, and over that what is still open. */
  const [layers, show] = useState({ agreed: noMarks, open: noMarks });
  /** How many marks are on their way, or wait for those before them. */
  const [waiting, setWaiting] = useState(0);
  const now = useRef({ ...layers, waiting, answers: [] as Answer[] }).current;
  /** What was agreed to of each pupil, until it is stored. */
  const owed = useRef(new Map<Id, Mark>()).current;
  /** Whose changes wait for the answer to the open question. */
  const asked = useRef(new Set<Id>()).current;
  const named = useNamed();
  useLeave(waiting > 0);

  const put = (layer: keyof typeof layers, id: Id, mark?: Mark) => {
    const next = new Map(now[layer]);
    if (mark) next.set(id, mark);
    else next.delete(id);
    now[layer] = next;
    show({ agreed: now.agreed, open: now.open });
  };
  const count = (change: number) => {
    now.waiting += change;
    setWaiting(now.waiting);
  };
  const list = listName(meeting.item);
  const line = markLine(list, meeting.selectedDate);

  /** A tutor's list says at once who belongs to it, but nothing of whoever has a status. */
  const introduce = (rows: AttendanceRow[]) => {
    const students = rows.filter(({ attendance }) => !attendance);
    if (meeting.role !== "tutor" || !user || !students.length) return;
    const body = attendanceBody(meeting, user, { students, present_students: [] });
    const { answered } = line;
    line.inTurn(async () => {
      if (answered === line.answered) await exchange({ ...saveAttendance("program"), body });
    });
  };
  const read = usePupils(meeting, (rows) => {
    // Rows older than what was marked since say nothing: newer ones come by themselves.
    if (now.waiting || now.answers.length) return;
    Object.assign(line, { rows, until: Date.now() + RECENT });
    for (const id of now.agreed.keys()) put("agreed", id);
    introduce(rows);
  });

  /** A mark goes out with its pupil's whole row, as that is by now. */
  const send = async (marker: User, row: AttendanceRow, mark: Mark): Promise<Outcome> => {
    const asker = userNow();
    try {
      const asked = Date.now();
      if (asked > line.until) {
        const rows = await readClass(meeting);
        const came = Date.now();
        // On a slow line, too, some marks share it, but nothing is ever older than a minute.
        Object.assign(line, { rows, until: came + Math.min(RECENT + 5 * (came - asked), 60_000) });
      }
    } catch (error) {
      return { end: userNow() === asker ? "unknown" : "left", message: (error as Error).message };
    }
    const isIt = (one: AttendanceRow) => idOf(one) === idOf(row);
    const student = { ...(line.rows.find(isIt) ?? row), ...mark };
    const body = attendanceBody(meeting, marker, { students: [student], present_students: [] });
    const outcome = await exchange({ ...saveAttendance("program"), body });
    if (outcome.end === "done") line.rows = line.rows.map((one) => (isIt(one) ? student : one));
    else if (outcome.end !== "refused") line.until = 0;
    return outcome;
  };

  /** After the last mark, and while no question is open, one message tells of all, and the list comes anew. */
  const rest = () => {
    if (now.waiting || asked.size || !now.answers.length) return;
    const failure = failureOf(now.answers);
    now.answers = [];
    if (failure) showFailureSoon(named(failure));
    else tellSaved(meeting);
    refresh(list);
  };

  /** A note that isn't saved stays for the next time. */
  const takeBack = (id: Id) => put("open", id, noteIn(now.open.get(id)));

  const save = (id: Id) => {
    const row = read.data?.find((one) => idOf(one) === id);
    if (!row) return;
    if (!user) {
      takeBack(id);
      return showToast("User tidak ditemukan");
    }
    const mark = { ...owed.get(id), ...now.open.get(id) };
    owed.set(id, mark);
    put("agreed", id, { ...now.agreed.get(id), ...mark });
    put("open", id);
    count(1);
    line.inTurn(async () => {
      const { end, message } = await send(user, row, mark);
      line.answered++;
      count(-1);
      if (end === "left") return;
      const failure = end === "done" ? undefined : message || "Tidak diketahui.";
      now.answers.push({ name: nameOf(row), failure });
      const isLast = owed.get(id) === mark;
      if (isLast) owed.delete(id);
      if (failure && isLast) {
        put("agreed", id);
        put("open", id, { ...noteIn(mark), ...now.open.get(id) });
      }
      rest();
    });
  };

  const change = (id: Id, part: Mark) => {
    put("open", id, { ...now.open.get(id), ...part });
    // What is changed while the question is open is part of it.
    asked.add(id);
    const answer = (agreed: boolean) => () => {
      const ids = [...asked];
      asked.clear();
      ids.forEach(agreed ? latest.current.save : takeBack);
      rest();
    };
    askToSave(answer(true), answer(false));
  };
  const latest = useRef({ change, save });
  latest.current = { change, save };
  return {
    read,
    marks: useMemo(() => laid(layers.agreed, layers.open), [layers]),
    isSaving: waiting > 0,
    change: useCallback((id: Id, part: Mark) => latest.current.change(id, part), []),
  };
}
