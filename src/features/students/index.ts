export { type AcademicStudent, type Named, type StudentFilter, schoolList, studentList } from "./directory";
export { chooseCard, openStudent, undecided } from "./links";
export type { FoundStudent, GuardianStudent, NotificationStatistic, StudentAccount, StudentLink } from "./records";
export {
  detachStudent,
  noticeCounts,
  readNotices,
  studentLinks,
  studentRecord,
  studentSearch,
} from "./requests";
export { StudentGate, useStudent } from "./StudentGate";
export { StudentInfoCard } from "./StudentInfoCard";
export { default as StudentPicker } from "./StudentPicker";
