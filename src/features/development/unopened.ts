/** Screens that no other screen opens. */
import { push } from "../../core/navigation";
import { setAttendanceUser } from "../../core/slices/main";
import { store } from "../../core/store";
import type { AttendanceRow, ScheduleItem } from "../evaluation";

/** The params with which the filter of scores would open a screen. */
function paramsOf(student: AttendanceRow, lesson: ScheduleItem) {
  const { course, academic_period: period } = lesson;
  const taught = { course_id: course?.id ?? 0, course_name: course?.name ?? "" };
  const tests = [
    { id: 1, type: "Ulangan Harian", weight: 40 },
    { id: 2, type: "Tugas", weight: 60 },
  ];
  return {
    student,
    academic: {
      school_id_input: lesson.school_id,
      school_name_input: lesson.school_name ?? "",
      class_id_input: lesson.class_id ?? "",
      class_name_input: lesson.class_name ?? "",
      class_level_id_input: lesson.class_level_id ?? "",
      class_level_name_input: lesson.class_level_name ?? "",
      year_id_input: lesson.academic_period_id,
      year_name_input: `${period?.year_start}/${period?.year_end} ${period?.semester}`,
      semester_name_input: period?.semester ?? "",
      mapel_id_input: taught.course_id,
      mapel_name_input: taught.course_name,
      course_group_id: course?.course_group_id ?? "",
      course_group_name: course?.course_group_name ?? "",
      program_id: "",
      program_name: "",
    },
    indicator: [{ ...taught, id: 1, course_assessments: tests }],
    t_id: lesson.instructor_id ?? 0,
  };
}

/** Makes this phone a station that takes attendance at a gate, until somebody signs the station out. */
const beStation = () => store.dispatch(setAttendanceUser({ id: 1, name: "Gerbang Utama", location: "Gerbang Utama" }));

export const unopenedScreens = (student: AttendanceRow, lesson: ScheduleItem) => {
  const params = { item: lesson, selectedDate: new Date().toISOString() };
  return [
    {
      label: "Note for the report",
      onPress: () => push("scoring", { screen: "add_note_akademik", params: paramsOf(student, lesson) }),
    },
    {
      label: "Weighted scores",
      onPress: () => push("academics", { screen: "add_nilai_akademik", params: paramsOf(student, lesson) }),
    },
    { label: "Attendance so far", onPress: () => push("attendance", { screen: "class_attendance_histories", params }) },
    { label: "Journals so far", onPress: () => push("attendance", { screen: "class_journal_histories" }) },
    { label: "Activities", onPress: () => push("attendance", { screen: "event_list" }) },
    { label: "Agenda", onPress: () => push("attendance", { screen: "agenda" }) },
    {
      label: "Loan bills of Ahmad Fauzan",
      onPress: () =>
        push("koperasi", { screen: "loan", params: { screen: "loan_payment_histories", params: { member_id: 2 } } }),
    },
    { label: "Make this phone a station", onPress: beStation },
  ];
};
