import { useState } from "react";
import { askDelete } from "../../core/askDelete";
import { useMutation } from "../../core/mutations";
import { changeRow, refresh } from "../../core/queries";
import { exchange, path } from "../../core/request";
import { useRemove } from "../../core/useRemove";
import { useUser } from "../../core/user";
import { runInTurn } from "../../core/useTurns";
import type { Lecture, LectureAttendance } from "./records";
import { lectureStudents, removeStudent, setLectureStatus } from "./requests";
import { lectureStatuses } from "./statuses";

/** Marks the students at a lecture one by one, and removes them from its list. */
export function useLectureStudents(lecture: Lecture) {
  const { user } = useUser();
  const { name } = lectureStudents(lecture, "");
  const [student, setStudent] = useState<LectureAttendance>();
  /** The status that the user has last chosen for each student, also if it wasn't sent. */
  const [picks, setPicks] = useState<Record<number, string>>({});
  const onClose = () => setStudent(undefined);
  const [mark, { isLoading }] = useMutation<unknown, { body: object; marked: LectureAttendance; status?: string }>(
    {
      ...setLectureStatus(),
      // By then the user may have opened another student's dialog, which stays open.
      onSuccess: (_, { marked }) => setStudent((now) => (now === marked ? undefined : now)),
      onSettled: (outcome, { marked, status }) => changeRow<LectureAttendance>(name, outcome, marked.id, { status }),
    },
    async (call, { marked }) =>
      (await runInTurn(`${name} ${marked.id}`, () => exchange(call))) ?? { end: "left", message: "" },
  );
  const [send] = useRemove({ ...removeStudent(lecture), onSettled: () => refresh(name) });

  const remove = (one: LectureAttendance) =>
    askDelete({
      title: "Anda Yakin Ingin Menghapus Peserta Berikut ?",
      message: `${one.name}\n${one.nis}\nStatus - ${lectureStatuses[one.status]?.label ?? ""}`,
      onYes: () => send({ addOnUrl: path`?id=${one.id}` }),
    });

  const picked = student && (picks[student.id] ?? student.status);
  const save = () => {
    if (!student) return;
    const { event_id, nis } = student;
    const body = { by_uid: user?.id, by_uname: user?.name, event_id, nis, status: picked };
    mark({ body, marked: student, status: picked });
  };
  const dialog = student && {
    student,
    picked: picked ?? "",
    onPick: (status: string) => setPicks((now) => ({ ...now, [student.id]: status })),
    isSending: isLoading,
    onSave: save,
    onClose,
  };
  return { remove, open: setStudent, dialog };
}
