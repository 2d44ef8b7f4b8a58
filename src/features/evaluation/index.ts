export type { AttendanceRow, ScheduleItem } from "./lesson/records";
export { lessonAttendance, teachingSchedule } from "./lesson/requests";
export { StudentItem } from "./lesson/StudentItem";
export { ScoreItem } from "./ScoreItem";
export { StudentList } from "./StudentList";
