import { useMemo } from "react";
import type { ParticipantParams } from "../records";
import { listName } from "../requests";
import { attendanceKinds, kindOf } from "./kinds";
import { PupilList } from "./PupilList";
import { usePupils } from "./usePupils";

/**
 * The pupils of an activity, or those who pass a gate. Each row saves its status by itself, as soon as it is chosen.
 */
export function ActivityPupils(params: ParticipantParams) {
  const { item, selectedDate: day, role, eAttendanceURLType } = params;
  const { statuses, save } = attendanceKinds[kindOf(item, eAttendanceURLType)];
  const read = usePupils(params);
  const rowSave = useMemo(() => save && { save, list: listName(item), day, role }, [save, item, day, role]);
  return <PupilList read={read} statuses={statuses} rowSave={rowSave} />;
}
