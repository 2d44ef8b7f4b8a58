import type { Call } from "../../../core/request";
import { dayOf } from "../../../helpers/dates";
import type { Role, ScheduleParams } from "../records";

export interface EducatorParams extends ScheduleParams {
  role?: Role;
}

/** Null, or without `created_on`, until the teacher or tutor has checked in. */
export type EducatorRecord = { created_on?: string } | null;

const kindOf = (role: Role = "teacher") => (role === "teacher" ? "course" : "program");
const attendance = { endpoint: "endpointAttendance", method: "post" } as const;

/** The check-in of a teacher for a lesson, or of a tutor for a meeting, on one day. */
export const educatorStatus = ({ item, selectedDate, role }: EducatorParams): Call<EducatorRecord> => ({
  ...attendance,
  name: "educator_attendance_status",
  optional: true,
  url: `teacher/${kindOf(role)}/attendances/check`,
  body: {
    course_id: item.course_id,
    program_id: item.program?.id,
    class_id: item.class_id,
    date: dayOf(selectedDate),
  },
});

export const educatorCheckin = ({ item, selectedDate, role }: EducatorParams, selfie: string): Call => ({
  ...attendance,
  name: "educator_checkin",
  url: `teacher/${kindOf(role)}/attendances/checkin`,
  body: {
    selfie,
    ...(item.course
      ? { course_id: item.course_id, course_schedule_id: item.id }
      : { program_id: item.program?.id, program_schedule_id: item.id }),
    class_id: item.class_id,
    date: dayOf(selectedDate),
  },
});
