/** What is sent of a class, or of some pupils of a programme. */
import type { User } from "../../../core/records";
import { dayOf } from "../../../helpers/dates";
import { type AttendanceRow, idOf, type ScheduleItem } from "../../evaluation";
import type { Role } from "../records";
import { type Marks, marked } from "./marks";

export interface Meeting {
  item: ScheduleItem;
  selectedDate: Date | string;
  role?: Role;
}

/** "2023/2024 GANJIL". */
export const periodOf = ({ academic_period: period }: ScheduleItem) =>
  `${period?.year_start}/${period?.year_end} ${period?.semester.toUpperCase()}`;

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

/** A lesson's save stands for the whole class. */
export function lessonAttendanceBody(lesson: Meeting, rows: AttendanceRow[], marks: Marks, user: User) {
  const held = rows.map((row) => marked(row, marks));
  const absent = held.filter((row) => !isPresent(row));
  if (lesson.role !== "staff_picket")
    return attendanceBody(lesson, user, {
      students: absent,
      present_students: held.filter(isPresent).map(({ student_id }) => student_id),
    });
  // A picket officer's list names those last whose status changed last.
  const turns = [...marks].flatMap(([id, { attendance }]) => (attendance ? [id] : []));
  const students = absent.sort((one, other) => turns.indexOf(idOf(one)) - turns.indexOf(idOf(other)));
  return {
    ...attendanceBody(lesson, user, { students }),
    academic_period_name: periodOf(lesson.item).replace(/\S+$/, lesson.item.academic_period?.semester ?? ""),
  };
}
