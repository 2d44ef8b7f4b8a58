import { type Call, path, Request } from "../../core/request";
import type { LectureFilter, Position } from "./records";
import {
  campusPlace,
  deleteLecture,
  lectureList,
  lecturer,
  lecturerCheckin,
  lecturerCheckout,
  lecturerDay,
  positionHeaders,
} from "./requests";

const academics = { endpoint: "endpointAcademics" } as const;
const quietly = { errorToast: false };
/** A success without data counts, too: the functions below look at the data themselves. */
const send = <Data>(call: Call<Data>) => Request<Data>({ ...call, needsData: false });

/**
 * Requests for attendance that depends on the user's position: that of lecturers on the campus, and that of guardians
 * at a school's activities.
 */
export const PresensiServices = {
  checkin: ({ selfie, ...place }: Position & { selfie: string }) => send(lecturerCheckin(place, { selfie })),
  checkout: async ({ remarks, ...place }: Position & { remarks: string }) =>
    !!(await send(lecturerCheckout(place, remarks))),
  checkRadius: async (lat: number, long: number) => {
    const call = {
      ...academics,
      url: "stai/lecturer/attendance/check",
      addOnHeaders: positionHeaders({ lat, long }),
      ...quietly,
    };
    return !!(await Request<{ is_in_radius?: boolean }>(call))?.is_in_radius;
  },
  getAttendanceStatus: () => Request({ ...lecturerDay(), ...quietly }),
  getSchoolLocation: () => Request(campusPlace()),
  getLecturer: () => Request(lecturer()),

  getEvent: ({ page = 0, size = 10, ...filter }: LectureFilter & { page?: number; size?: number }) =>
    Request({ ...lectureList(filter, { page, size }), ...quietly }),
  deleteEvent: async (event_id: number) => !!(await send({ ...deleteLecture(), body: { event_id } })),
  getStudentAttendances: (id: number) => Request<unknown[]>({ ...academics, url: path`stai/attendance/${id}/list` }),

  checkinwali: ({ selfie, activity_id, ...place }: Position & { selfie: string; activity_id: number | string }) => {
    const body = { selfie, activity_id };
    const call = { ...academics, method: "post", url: "activity/attendance/checkin", body } as const;
    return Request({ ...call, addOnHeaders: positionHeaders(place) });
  },
  getWaliAttendances: (activity_id: number | string) =>
    Request({ ...academics, url: "activity/attendance/single", params: { activity_id }, ...quietly }),
};
