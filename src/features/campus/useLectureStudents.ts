import { useState } from "react";
import { askDelete } from "../../core/askDelete";
import { useMutation } from "../../core/mutations";
import { refresh } from "../../core/queries";
import { path } from "../../core/request";
import { useUser } from "../../core/user";
import type { Lecture, LectureAttendance } from "./records";
import { lectureStudents, setLectureStatus, strikeStudent } from "./requests";
import { lectureStatuses } from "./statuses";

/** Marks the students of a lecture one by one, and takes them off its list. The list shows what the service holds. */
export function useLectureStudents(lecture: Lecture) {
  const { user } = useUser();
  const { name } = lectureStudents(lecture, "");
  const [student, setStudent] = useState<LectureAttendance>();
  /** What was last picked for each, also when it wasn't sent. */
  const [picks, setPicks] = useState<Record<number, string>>({});
  const onClose = () => setStudent(undefined);
  const [mark, { isLoading }] = useMutation<unknown, { body: object; marked: LectureAttendance }>({
    ...setLectureStatus(),
    // Another student's dialog may be open by then.
    onSuccess: (_, { marked }) => setStudent((now) => (now === marked ? undefined : now)),
    onSettled: () => refresh(name),
  });
  const [strike] = useMutation({ ...strikeStudent(lecture), onSettled: () => refresh(name) });

  const remove = (one: LectureAttendance) =>
    askDelete({
      title: "Anda Yakin Ingin Menghapus Peserta Berikut ?",
      message: `${one.name}\n${one.nis}\nStatus - ${lectureStatuses[one.status]?.label ?? ""}`,
      onYes: () => strike({ addOnUrl: path`?id=${one.id}` }),
    });

  const picked = student && (picks[student.id] ?? student.status);
  const save = () => {
    if (!student) return;
    const { event_id, nis } = student;
    mark({ body: { by_uid: user?.id, by_uname: user?.name, event_id, nis, status: picked }, marked: student });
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
