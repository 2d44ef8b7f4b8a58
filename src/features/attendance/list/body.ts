/** The bodies of the requests that save attendance. */
import type { User } from "../../../core/records";
import { dayOf } from "../../../helpers/dates";
import { type AttendanceRow, idOf, type ScheduleItem } from "../../evaluation";
import type { Role } from "../records";
import { type Marks, marked } from "./marks";

/** A lesson or a programme's meeting on one day, and the user's role in it. */
export interface Meeting {
  item: ScheduleItem;
  selectedDate: Date | string;
  role?: Role;
}

/** Such as "2023/2024 GANJIL", or nothing if the schedule has no period. */
export const periodOf = ({ academic_period: period }: ScheduleItem) =>
  period && `${period.year_start}/${period.year_end} ${period.semester?.toUpperCase() ?? ""}`;

interface Pupils {
  students: AttendanceRow[];
  present_students?: AttendanceRow["student_id"][];
}

export const attendanceBody = ({ item, selectedDate, role }: Meeting, user: User, pupils: Pupils) => ({
  academic_period_id: item.academic_period_id,
  academic_period_name: periodOf(item),
  school_id: item.school_id,
  school_name: item.school_name,
  ...(item.program
    ? { program_id: item.program.id, program_name: item.program.name, program_schedule_id: item.id }
    : { course_id: item.course_id, course_name: item.course?.name, course_schedule_id: item.id }),
  class_id: item.class_id,
  class_name: item.class_name,
  class_level_id: item.class_level_id,
  class_level_name: item.class_level_name,
  user_id: user.id,
  user_name: user.name,
  activity_date: dayOf(selectedDate),
  activity_session: item.session,
  ...pupils,
  role,
  role_username: user.name,
});

const isPresent = ({ attendance }: AttendanceRow) => attendance === "present";

/** The body for a lesson, which always holds the whole class: what the service has, changed by the user's marks. */
export function lessonAttendanceBody(lesson: Meeting, rows: AttendanceRow[], marks: Marks, user: User) {
  const pupils = rows.map((row) => marked(row, marks));
  const absent = pupils.filter((row) => !isPresent(row));
  if (lesson.role !== "staff_picket")
    return attendanceBody(lesson, user, {
      students: absent,
      present_students: pupils.filter(isPresent).map(({ student_id }) => student_id),
    });
  // The service wants a picket officer's list in the order in which the statuses were changed, after those that
  // weren't.
  const changed = [...marks].flatMap(([id, { attendance }]) => (attendance ? [id] : []));
  const students = absent.sort((one, other) => changed.indexOf(idOf(one)) - changed.indexOf(idOf(other)));
  return {
    ...attendanceBody(lesson, user, { students }),
    academic_period_name: periodOf(lesson.item)?.replace(/\S+$/, lesson.item.academic_period?.semester ?? ""),
  };
}
