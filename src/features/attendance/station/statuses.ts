import { type AttendanceStatus, getAttendanceChoice } from "../../../core/attendance";

/** The statuses that a pupil can get at a gate. */
export const statuses: AttendanceStatus[] = ["present", "excused", "sick", "absent"];

export const wordOf = (status: AttendanceStatus) => (status === "absent" ? "Absen" : getAttendanceChoice(status));
