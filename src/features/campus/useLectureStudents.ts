import { useState } from "react";
import { askDelete } from "../../core/askDelete";
import { useMutation } from "../../core/mutations";
import { refresh, useInfiniteQuery } from "../../core/queries";
import { path } from "../../core/request";
import { useRemove } from "../../core/useRemove";
import { useUser } from "../../core/user";
import type { Lecture, LectureAttendance } from "./records";
import { lectureStudents, removeStudent, setLectureStatus } from "./requests";
import { lectureStatuses } from "./statuses";

/** Finds the students at a lecture, marks them one by one, and removes them from its list. `query` loads the list. */
export function useLectureStudents(lecture: Lecture, search: string) {
  const { user } = useUser();
  const query = { ...lectureStudents(lecture, search), size: 15 };
  const { changeRow } = useInfiniteQuery<LectureAttendance>(query);
  const [student, setStudent] = useState<LectureAttendance>();
  /** The status that the user has last chosen for each student, also if it wasn't sent. */
  const [picks, setPicks] = useState<Record<number, string>>({});
  const onClose = () => setStudent(undefined);
  const [mark, { isLoading }] = useMutation<unknown, { body: object; marked: LectureAttendance; status?: string }>({
    ...setLectureStatus(),
    // By then the user may have opened another student's dialog, which stays open.
    onSuccess: (_, { marked }) => setStudent((now) => (now === marked ? undefined : now)),
    onSettled: (outcome, { marked, status }) => changeRow(outcome, marked.id, { status }),
  });
  const [send] = useRemove({ ...removeStudent(lecture), onSettled: () => refresh(query.name) });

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
  return { query, remove, open: setStudent, dialog };
}
