export { type AcademicStudent, type StudentFilter, studentList } from "./directory";
export { chooseCard, openStudent, undecided } from "./links";
export { detachStudent, type StudentLink, studentLinks } from "./requests";
export { StudentInfoCard } from "./StudentInfoCard";
export { default as StudentPicker } from "./StudentPicker";
