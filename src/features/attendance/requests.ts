import type { PageData } from "../../core/records";
import { type Call, path } from "../../core/request";
import type { AttendanceUser } from "../../core/slices/main";
import { dayOf, weekdayOf } from "../../helpers/dates";
import { lessonOf, type ScheduleItem, type StatusChange, type StatusSave } from "../evaluation";
import { type Entry, isSchedule, type ScheduleParams, type SchoolEvent } from "./records";

type Id = number | string;

const academics = { endpoint: "endpointAcademics" } as const;
const attendance = { endpoint: "endpointAttendance" } as const;

/** A teacher's lessons, or a tutor's meetings, on one day of the week. */
export const weekdaySchedules = (kind: "teacher" | "tutor", day: Date | string): Call<ScheduleItem[]> => ({
  ...academics,
  // After the holidays, last semester's lessons may not show as today's.
  ofToday: true,
  name: `${kind === "teacher" ? "class" : "xtracurricular"}_schedules:${weekdayOf(day)}`,
  url: `academic/${kind}/schedules`,
  params: { day: weekdayOf(day) },
});

/** All lessons that the user teaches in a week. */
export const everyLesson = (): Call<ScheduleItem[]> => ({
  ...academics,
  ofToday: true,
  name: "class_schedules",
  url: "academic/teacher/schedules",
  params: { day: "" },
});

interface Events {
  events?: SchoolEvent[];
}

const events = (name: string, url: string, params: Call["params"]): Call<Events> => ({
  ...academics,
  name,
  url,
  params,
});

/** A day's activities come in four lists: the user's own and the schools', each held on that day alone or every day. */
export const ownEvents = (day: Date) => events("own_events", "event/list", { date: dayOf(day), type: "" });
export const dailyOwnEvents = (day: Date) =>
  events("daily_own_events", "event/list/daily", { date: dayOf(day), type: "" });
export const schoolEvents = (day: Date) => events("school_events", "event/list/shared", { date: dayOf(day) });
export const dailySchoolEvents = (day: Date) =>
  events("daily_school_events", "event/list/daily/shared", { date: dayOf(day) });

export const deleteEvent = (): Call => ({ ...academics, name: "delete_event", url: "event/delete", method: "delete" });

/** The cache name of a list of pupils. Without an item it is the list of everybody who passes a gate. */
export const listName = (item?: { id: Id }) => `santri_list_${item?.id}`;

/** Tells the requests below whose attendance to load. */
export interface PupilQuery {
  /** Missing only in the list of everybody who passes a gate. */
  item?: Entry;
  day?: Date | string;
  /** The gate, if its list is loaded. */
  device?: AttendanceUser;
}

export const lessonPupils = ({ item, day }: PupilQuery): Call => ({
  ...attendance,
  name: listName(item),
  url: "course/students",
  params: { search: "", size: 15, ...(isSchedule(item) && lessonOf({ schedule: item, selectedDate: dayOf(day) })) },
});

export const programPupils = ({ item, day }: PupilQuery): Call => ({
  ...attendance,
  name: listName(item),
  url: "program/students",
  params: {
    pagination: false,
    search: "",
    school_id: item?.school_id,
    class_id: item?.class_id || undefined,
    program_id: item?.program?.id,
    academic_period_id: item?.academic_period_id,
    program_schedule_id: item?.id,
    date: dayOf(day),
    session: item?.session || undefined,
  },
});

export const activityPupils = ({ item, day }: PupilQuery): Call => ({
  ...academics,
  name: listName(item),
  url: path`attendance/${item?.id ?? ""}/list`,
  params: { pagination: false, date: dayOf(day), size: 15, page: 0, search: "" },
});

export const gateEventPupils = ({ item }: PupilQuery): Call => ({
  ...academics,
  showError: false,
  name: listName(item),
  ofToday: true,
  url: "e-attendance/attendances",
  params: { event_id: item?.id, pagination: false, size: 10, page: 0, search: "" },
});

export const gatePupils = ({ device }: PupilQuery): Call => ({
  ...attendance,
  name: listName(),
  ofToday: true,
  url: "student/attendance/general",
  params: { by: "device", by_device_id: device?.id, pagination: false, page: 0, size: 10, search: "" },
});

/** Saves attendance: that of the whole class for a lesson, that of single pupils for a programme's meeting. */
export const saveAttendance = (of: "course" | "program"): Call => ({
  ...attendance,
  name: "save_attendance",
  url: `${of}/attendances`,
  method: "post",
});

const statusFields = ({ status, role, user }: StatusChange) => ({ status, role, role_username: user?.name });

export const activityStatus: StatusSave = {
  ...academics,
  name: "activity_status",
  url: "attendance/students/nis",
  method: "post",
  bodyOf: (change) => ({
    by_uid: change.user?.id,
    by_uname: change.user?.name,
    event_id: change.row.event_id,
    nis: change.row.nis ?? change.row.student_nis,
    student_id: change.row.student_id ?? change.row.id,
    date: dayOf(change.day),
    ...statusFields(change),
  }),
};

export const gateEventStatus: StatusSave = {
  ...academics,
  name: "gate_event_status",
  url: "e-attendance/attendances",
  method: "patch",
  bodyOf: (change) => ({ id: change.row.id, ...statusFields(change) }),
};

export const gateStatus: StatusSave = {
  ...attendance,
  name: "gate_status",
  url: "student/attendance/general",
  method: "patch",
  bodyOf: ({ row, device, ...change }) => ({
    id: row.id,
    app_id: row.app_id,
    student_id: row.student_id,
    nis: row.nis,
    name: row.name,
    by_id: device?.id,
    by_name: device?.name,
    by_device_location: "gateway",
    ...statusFields({ row, ...change }),
  }),
};

/** The journal that was written about a lesson (`teaching_journal`) or a meeting (`tutoring_journal`) on one day. */
export interface ScheduleDetail {
  teaching_journal?: SavedJournal | null;
  tutoring_journal?: SavedJournal | null;
}

export interface SavedJournal {
  id: number;
  curriculum_competencies?: { id: Id; type?: string; title: string }[] | null;
  notes?: string | null;
  content?: string | null;
  problem_solution?: string | null;
  image?: string | null;
}

export const scheduleDetail = ({ item, selectedDate }: ScheduleParams): Call<ScheduleDetail | null> => ({
  ...academics,
  name: "schedule_detail",
  optional: true,
  url: `academic/${item.course ? "teacher" : "tutor"}/schedules/details`,
  params: { schedule_id: item.id, date: dayOf(selectedDate) },
});

export const newJournal = (of: "course" | "program"): Call<SavedJournal> => ({
  ...academics,
  name: "new_journal",
  url: of === "course" ? "journal" : "journal/xtracurricular",
  method: "post",
});

/** A day on which the attendance of a lesson was saved. */
export interface AttendanceRecord {
  id: number;
  attendance_code: string;
  activity_date: string;
  academic_period_name?: string;
  class_level_name?: string;
  class_name?: string;
}

export const attendanceHistory = (item: ScheduleItem): Call<AttendanceRecord[]> => ({
  ...attendance,
  name: "class_attendance_histories",
  url: "course/attendances/histories",
  params: {
    course_id: item.course_id,
    activity_session: item.session,
    academic_period_id: item.academic_period_id,
    school_id: item.school_id,
    course_schedule_id: item.id,
    class_id: item.class_id,
  },
});

/** A journal in the list of all that a teacher has written. */
export interface JournalEntry extends SavedJournal {
  course_name?: string;
  date: string;
  time_start?: string | null;
  time_end?: string | null;
  class_level_name?: string;
  class_name?: string;
}

/** A teacher's journals, at one school or at all schools. */
export const journalHistory = (user?: Id, school?: Id): Call<PageData<JournalEntry>> => ({
  ...academics,
  name: "class_journal_histories",
  url: "journal/list",
  params: { school_id: school ?? "", user_id: user },
});
