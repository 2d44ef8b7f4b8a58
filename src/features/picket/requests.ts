import type { Listed } from "../../core/reads";
import type { PageData } from "../../core/records";
import type { Call } from "../../core/request";
import { dayOf, weekdayOf } from "../../helpers/dates";
import type { ScheduleItem } from "../evaluation";
import { staffRecord } from "../staff";
import type { Duty, EventCategory, PicketLesson, PicketMeeting, PicketReport, PicketSchool, Tutor } from "./records";

const academics = { endpoint: "endpointAcademics" } as const;

/** The schools where the user is a picket officer. The officer's profile reads the same list. */
export const picketSchools = (): Call<PicketSchool[]> => ({ ...staffRecord("picket"), data: undefined });

/** A school's lessons on one day, for the class with the id `room` or, without it, for all classes. */
export const lessonsOn = (day: Date, school_id: number, room?: number): Call<PicketLesson[]> => ({
  ...academics,
  name: "class_picket_schedules",
  url: "picket/course/schedules",
  params: { day: weekdayOf(day), date: dayOf(day), school_id, class_id: room ?? "" },
});

export const meetingsOn = (day: Date | string, school_id: number): Call<PicketMeeting[]> => ({
  ...academics,
  name: "program_picket_schedules",
  url: "picket/program/schedules",
  params: { day: weekdayOf(day), school_id, activity_date: dayOf(day) },
});

interface LessonDetail {
  course_report?: { picket_user_name: string };
}

/** A lesson on one day, with the report about it if an officer has checked it. */
export const lessonDetail = (schedule_id: number, day: Date | string): Call<LessonDetail | null> => ({
  ...academics,
  name: "detile_schedules",
  optional: true,
  url: "academic/teacher/schedules/details",
  params: { schedule_id, date: dayOf(day) },
});

const whole = { pagination: false };

export const teachersAt = (school_id?: number): Call<Listed<{ id: number; user_name: string }>> => ({
  ...academics,
  name: "teacher_list",
  url: "academic/teacher/list/v2",
  params: { ...whole, school_id },
});

export const tutorsOf = ({ program_id, school_id }: PicketMeeting): Call<Listed<Tutor>> => ({
  ...academics,
  name: "tutor_list",
  url: "academic/tutor/program/list",
  params: { ...whole, program_id, school_id },
});

const reports: Record<Duty, string> = { sekolah: "picket/course/report", program: "picket/program/activity" };

/**
 * Sends a report. Its name is different for each lesson, so that reports about several lessons can be on their way at
 * once.
 */
export const newReport = (duty: Duty, { id }: ScheduleItem, body: object): Call => ({
  ...academics,
  name: `picket_report_${id}`,
  url: reports[duty],
  method: "post",
  body,
});

// The service sends the next two lists page by page without being asked to, so `pagination` isn't sent.
export const lessonReports = (picket_user_id?: number): Call<PageData<PicketReport>> => ({
  ...academics,
  name: "class_picket_histories",
  url: "picket/histories",
  params: { picket_user_id, pagination: undefined, size: undefined },
});

export const meetingReports = (): Call<PageData<PicketReport>> => ({
  ...academics,
  name: "program_picket_histories",
  url: "picket/program/histories",
  params: { pagination: undefined, size: 5 },
});

export const eventCategories = (): Call<EventCategory[]> => ({
  endpoint: "endpointAttendance",
  name: "event_categories",
  url: "event/category",
});

/** Narrows a list of activities down to one category. */
export const ofCategory = (events: Call, category_id: number): Call => ({
  ...events,
  params: { ...events.params, category_id },
});
