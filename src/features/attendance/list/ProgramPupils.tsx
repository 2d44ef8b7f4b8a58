import { useCallback } from "react";
import type { StudentItemProps } from "../../evaluation";
import type { Meeting } from "./body";
import { attendanceKinds } from "./kinds";
import { PupilList } from "./PupilList";
import { useProgramMarks } from "./useProgramMarks";

type Updates = Required<Pick<StudentItemProps, "onUpdateAttendance" | "onUpdatePerform" | "onUpdateNote">>;

/** The pupils at a programme's meeting. */
export function ProgramPupils(meeting: Meeting) {
  const { read, marks, isSaving, change } = useProgramMarks(meeting);
  const onUpdateAttendance = useCallback<Updates["onUpdateAttendance"]>(
    (id, attendance) => change(id, { attendance }),
    [change],
  );
  const onUpdatePerform = useCallback<Updates["onUpdatePerform"]>((id, perform) => change(id, { perform }), [change]);
  const onUpdateNote = useCallback<Updates["onUpdateNote"]>((id, notes) => change(id, { notes }), [change]);
  return (
    <PupilList
      read={{ ...read, isFetching: read.isFetching || isSaving }}
      marks={marks}
      lesson={meeting.item}
      statuses={attendanceKinds.program.statuses}
      {...{ onUpdateAttendance, onUpdatePerform, onUpdateNote }}
    />
  );
}
