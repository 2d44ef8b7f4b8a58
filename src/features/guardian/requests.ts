import type { Call } from "../../core/request";
import type { GuardianStudent } from "../students";

/** How often a pupil was there, for one course or programme. */
export interface AttendanceSummary {
  course_name?: string;
  program_name?: string;
  school_name?: string;
  present?: number;
  excused?: number;
  sick?: number;
  absent?: number;
  not_presence?: number;
}

export const attendanceSummary = (
  of: "course" | "program",
  { id, school_id, class_id }: GuardianStudent,
): Call<AttendanceSummary[]> => ({
  name: `attendance_${of}`,
  endpoint: "endpointAttendance",
  url: `${of}/attendances/guardian/report`,
  params: { student_id: id, school_id, class_id },
});
