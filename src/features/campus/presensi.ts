import { type Call, Request } from "../../core/request";

interface Place {
  lat: number;
  long: number;
}

/** The lecturer's check-in of the day. */
export interface LecturerAttendance {
  start?: string;
  start_lat?: number | string;
  start_long?: number | string;
  end_status?: string;
  end_remarks?: string;
}

/** Where lecturers check in, within `max_radius` metres. */
export interface CampusPlace {
  name: string;
  address: string;
  lat: number;
  long: number;
  max_radius: number;
}

export interface LectureFilter {
  prodiId?: number | string;
  courseId?: number | string;
  date?: string;
  show_user_owned?: number;
  page?: number;
  search?: string;
  size?: number;
}

export interface Lecture {
  id: number;
  subject?: string;
}

type Details = Pick<Call, "params" | "body" | "addOnHeaders"> & { errorToast?: boolean };

const get = <Data>(url: string, details?: Details) => Request<Data>({ endpoint: "endpointAcademics", url, ...details });
const post = <Data>(url: string, body: object, addOnHeaders?: Call["addOnHeaders"]) =>
  Request<Data>({ endpoint: "endpointAcademics", url, method: "post", body, addOnHeaders });

/** The position that a check-in counts for, in place of the last known one. */
const at = ({ lat, long }: Place) => ({ "X-Lat": String(lat), "X-Long": String(long) });
const quietly = { errorToast: false };

/** Attendance that depends on the place: lecturers on their campus, and users at a school's activities. */
export const PresensiServices = {
  checkin: ({ selfie, ...place }: Place & { selfie: string }) =>
    post("stai/lecturer/attendance/checkin", { selfie }, at(place)),
  checkout: async ({ remarks, ...place }: Place & { remarks: string }) =>
    !!(await post("stai/lecturer/attendance/checkout", { remarks }, at(place))),
  checkRadius: async (lat: number, long: number) => {
    const details = { ...quietly, addOnHeaders: at({ lat, long }) };
    return !!(await get<{ is_in_radius?: boolean }>("stai/lecturer/attendance/check", details))?.is_in_radius;
  },
  getAttendanceStatus: () => get<LecturerAttendance>("stai/lecturer/attendance/single", quietly),
  getSchoolLocation: () => get<CampusPlace>("stai/lecturer/attendance/school"),
  getLecturer: () => get<{ prodi_id?: number }>("stai/lecturer/single"),

  getEvent: ({ prodiId, courseId, date = "", show_user_owned = 0, page = 0, search = "", size = 10 }: LectureFilter) =>
    get<{ items: Lecture[]; current_page: number; total_pages: number }>("stai/event", {
      ...quietly,
      params: { page, size, prodi_id: prodiId, course_id: courseId, date, show_user_owned, search },
    }),
  deleteEvent: async (event_id: number) => !!(await post("stai/event/delete", { event_id })),
  getStudentAttendances: (id: number) => get<unknown[]>(`stai/attendance/${id}/list`),

  checkinwali: ({ selfie, activity_id, ...place }: Place & { selfie: string; activity_id: number | string }) =>
    post("activity/attendance/checkin", { selfie, activity_id }, at(place)),
  getWaliAttendances: (activity_id: number | string) =>
    get("activity/attendance/single", { ...quietly, params: { activity_id } }),
};
