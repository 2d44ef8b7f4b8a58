export {
  type AcademicStudent,
  classOf,
  type Named,
  roomNameOf,
  rowOf,
  type StudentFilter,
} from "./directory";
export { EntityFilter } from "./EntityFilter";
export { chooseCard, openStudent, undecided } from "./links";
export type { FoundStudent, GuardianStudent, NotificationStatistic, StudentAccount, StudentLink } from "./records";
export {
  classList,
  detachStudent,
  dormitoryList,
  isStudentNumber,
  schoolList,
  studentById,
  studentLinks,
  studentList,
  studentSearch,
  studentsByCard,
  studentsByNumber,
} from "./requests";
export { default as StudentClassFilter } from "./StudentClassFilter";
export { default as StudentDormitoryFilter } from "./StudentDormitoryFilter";
export { StudentFilters } from "./StudentFilters";
export { StudentGate } from "./StudentGate";
export { StudentInfoCard } from "./StudentInfoCard";
export { default as StudentPicker } from "./StudentPicker";
export { default as StudentSchoolFilter } from "./StudentSchoolFilter";
export { StudentSearch } from "./StudentSearch";
export { useLink } from "./useLink";
export { useNotices } from "./useNotices";
