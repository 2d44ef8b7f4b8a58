import type { AttendanceStatus } from "../../../core/attendance";
import type { Call } from "../../../core/request";
import type { AttendanceUser } from "../../../core/slices/main";
import type { StudentProfile } from "../../evaluation";

/**
 * What the service answers about a pupil who was marked. `info` is a message for the user; some requests bring only the
 * name.
 */
export interface Marked {
  info?: string;
  name?: string;
}

const academics = { endpoint: "endpointAcademics", name: "mark", method: "post" } as const;
const attendance = { endpoint: "endpointAttendance", name: "mark", method: "post" } as const;

/** The activity and the day that a pupil is marked for, and the user who marks. */
export interface MarkedList {
  event_id?: number | string;
  /** "YYYY-MM-DD". */
  date?: string;
  by_uid?: number;
  by_uname?: string;
}

export const markNumber = (
  list: MarkedList,
  pupil: { nis?: number | string; status: AttendanceStatus },
): Call<Marked> => ({ ...academics, url: "attendance/students/nis", body: { ...list, ...pupil } });

/** Marks a pupil by the code on their card. Lectures of the institution's college have another address. */
export const markCard = (list: MarkedList, qrcode: string, lecture = false): Call<Marked> => ({
  ...academics,
  url: `${lecture ? "stai/" : ""}attendance/students/card`,
  body: { ...list, qrcode },
});

export const markAtGateEvent = (
  event_id: number | string | undefined,
  nis: string,
  status: AttendanceStatus,
): Call<Marked> => ({ ...academics, url: "e-attendance/attendances", body: { event_id, nis, status } });

export const markAtGate = (
  { id: by_id, name: by_name, location: by_device_location }: AttendanceUser,
  { app_id, id: student_id, nis, name }: StudentProfile,
  status: AttendanceStatus,
): Call<Marked> => ({
  ...attendance,
  url: "student/attendance/general",
  body: { app_id, student_id, nis, name, status, by_id, by_name, by_device_location },
});
