import { useCallback, useRef, useState } from "react";
import { Keyboard } from "react-native";
import { MainButton } from "../../../components/look/MainButton";
import { showToast } from "../../../core/messages";
import { useMutation } from "../../../core/mutations";
import { Box } from "../../../core/theme";
import { useLeave } from "../../../core/useLeave";
import { useUser } from "../../../core/user";
import { type StudentItemProps, tellNotes } from "../../evaluation";
import { saveAttendance } from "../requests";
import { askToSave, tellSaved } from "./askToSave";
import { lessonAttendanceBody, type Meeting } from "./body";
import { attendanceKinds } from "./kinds";
import { type Marks, noMarks, withNote, without, withStatus } from "./marks";
import { PupilList } from "./PupilList";
import { usePupils } from "./usePupils";

interface LessonPupilsProps extends Meeting {
  /** Whether it is to be saved. */
  ask?: typeof askToSave;
  tell?: typeof tellSaved;
  /** Leads away once it is saved. */
  close?: () => void;
}

const stay = () => {};

/** A class, which is marked here and then saved as a whole. */
export function LessonPupils({ ask = askToSave, tell = tellSaved, close = stay, ...lesson }: LessonPupilsProps) {
  const { user } = useUser();
  const read = usePupils(lesson);
  const [marks, setMarks] = useState(noMarks);
  const [saved, setSaved] = useState(noMarks);
  const leave = useLeave(without(marks, saved).size > 0);
  const [send, { isLoading }] = useMutation<unknown, { body: object; sent: Marks }>({
    ...saveAttendance("course"),
    onSuccess: async (_, { sent }) => {
      setSaved(sent);
      (leave(close) ? tell : tellSaved)(lesson);
      const { isError } = await read.refetch();
      if (!isError) change((marks) => without(marks, sent));
    },
  });

  const now = useRef({ rows: read.data, marks });
  now.current = { rows: read.data, marks };
  /** What is marked counts at once, also for a save in the same breath. */
  const change = useCallback((next: (marks: Marks) => Marks) => {
    now.current.marks = next(now.current.marks);
    setMarks(now.current.marks);
  }, []);
  const submit = () => {
    if (!user) return showToast("User tidak ditemukan");
    tellNotes();
    Keyboard.dismiss();
    ask(() => {
      const { rows = [], marks } = now.current;
      send({ body: lessonAttendanceBody(lesson, rows, marks, user), sent: marks });
    });
  };
  const onUpdateAttendance = useCallback<NonNullable<StudentItemProps["onUpdateAttendance"]>>(
    (id, status) => change((marks) => withStatus(marks, id, status)),
    [change],
  );
  const onUpdateNote = useCallback<NonNullable<StudentItemProps["onUpdateNote"]>>(
    (id, notes) => change((marks) => withNote(marks, id, notes)),
    [change],
  );
  return (
    <>
      <PupilList
        read={read}
        marks={marks}
        lesson={lesson.item}
        statuses={attendanceKinds.lesson.statuses}
        onUpdateAttendance={onUpdateAttendance}
        onUpdateNote={onUpdateNote}
      />
      <Box padding="m" backgroundColor="white">
        <MainButton label="Simpan" disabled={!read.data?.length} loading={isLoading} onPress={submit} />
      </Box>
    </>
  );
}
