import { useQuery } from "../../../core/queries";
import { useAppSelector } from "../../../core/store";
import type { AttendanceRow } from "../../evaluation";
import type { ParticipantParams } from "../records";
import { attendanceKinds, kindOf } from "./kinds";

/** Whoever belongs to a lesson, a meeting, an activity or a gate, as the service has them. */
export function usePupils(
  { item, selectedDate, eAttendanceURLType }: ParticipantParams,
  onSuccess?: (rows: AttendanceRow[]) => void,
) {
  const device = useAppSelector(({ main }) => main.attendanceUser);
  const { list, rows } = attendanceKinds[kindOf(item, eAttendanceURLType)];
  const call = list({ item, day: selectedDate ?? new Date(), device });
  return useQuery<AttendanceRow[]>({ ...call, data: undefined, select: rows, onSuccess });
}
