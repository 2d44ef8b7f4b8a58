export {
  type AcademicStudent,
  classList,
  classOf,
  dormitoryList,
  type Named,
  roomNameOf,
  rowOf,
  type StudentFilter,
  schoolList,
  studentList,
} from "./directory";
export { EntityFilter } from "./EntityFilter";
export { chooseCard, openStudent, undecided } from "./links";
export type { FoundStudent, GuardianStudent, NotificationStatistic, StudentAccount, StudentLink } from "./records";
export {
  detachStudent,
  isNumber,
  studentLinks,
  studentRecord,
  studentSearch,
  studentsByCard,
  studentsByNumber,
} from "./requests";
export { default as StudentClassFilter } from "./StudentClassFilter";
export { default as StudentDormitoryFilter } from "./StudentDormitoryFilter";
export { StudentFilters } from "./StudentFilters";
export { StudentGate, useStudent } from "./StudentGate";
export { StudentInfoCard } from "./StudentInfoCard";
export { default as StudentPicker } from "./StudentPicker";
export { default as StudentSchoolFilter } from "./StudentSchoolFilter";
export { useNotices } from "./useNotices";
