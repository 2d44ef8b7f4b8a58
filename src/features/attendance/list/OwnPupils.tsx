import { useMemo } from "react";
import type { ParticipantParams } from "../records";
import { listName } from "../requests";
import { attendanceKinds, kindOf } from "./kinds";
import { PupilList } from "./PupilList";
import { usePupils } from "./usePupils";

/** Whoever takes part in an activity or passes a gate. Each row saves its status by itself. */
export function OwnPupils(params: ParticipantParams) {
  const { item, selectedDate: day, role, eAttendanceURLType } = params;
  const { statuses, own: save } = attendanceKinds[kindOf(item, eAttendanceURLType)];
  const read = usePupils(params);
  const own = useMemo(() => save && { save, list: listName(item), day, role }, [save, item, day, role]);
  return <PupilList read={read} statuses={statuses} own={own} />;
}
