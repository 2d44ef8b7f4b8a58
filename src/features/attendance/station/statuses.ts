import { type AttendanceStatus, getAttendanceChoice } from "../../../core/attendance";

/** What a gate knows of a pupil at an activity. */
export const statuses: AttendanceStatus[] = ["present", "excused", "sick", "absent"];

export const wordOf = (status: AttendanceStatus) => (status === "absent" ? "Absen" : getAttendanceChoice(status));
