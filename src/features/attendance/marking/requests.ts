import type { AttendanceStatus } from "../../../core/attendance";
import type { Call } from "../../../core/request";
import type { AttendanceUser } from "../../../core/slices/main";
import type { StudentProfile } from "../../evaluation";

/** Who was marked, in words where the service has some. */
export interface Marked {
  info?: string;
  name?: string;
}

const academics = { endpoint: "endpointAcademics", name: "mark", method: "post" } as const;
const attendance = { endpoint: "endpointAttendance", name: "mark", method: "post" } as const;

/** An activity's list, where a user marks. */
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

/** Lectures have cards of their own. */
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
