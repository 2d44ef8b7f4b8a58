import type { PageData } from "../../core/records";
import type { Call } from "../../core/request";
import type { CheckinRecord } from "./records";

/** Their working days are kept by the academic service, under the id of the user's record in the role. */
const teachingRoles = ["teacher", "counsellor", "ustadz", "tutor"];

/**
 * How the working days of a role are read and written. `type` is the role's word or, for employees, the name of their work;
 * `id` belongs to the user's record in a teaching role.
 */
export function attendanceOf(type: string, id?: number | string) {
  const teaching = teachingRoles.includes(type);
  const field = `${type}_id`;
  const own = teaching ? { [field]: id } : undefined;
  const service = { endpoint: teaching ? "endpointAcademics" : "endpointEmployee" } as const;
  const root = teaching ? "academic/teacher/attendance" : "attendance";
  const histories = { ...service, name: `${type}_attendance_histories`, url: `${root}/history` };
  const today: Call<CheckinRecord | null> = {
    ...service,
    name: `${type}_attendance_status`,
    url: `${root}/single`,
    params: { role: type, ...own },
  };
  const latest: Call<PageData<CheckinRecord>> = {
    ...histories,
    params: { size: 3, pagination: true, role: type, [field]: id ?? "" },
  };
  /** Page by page. */
  const history: Call<PageData<CheckinRecord>> = {
    ...histories,
    params: teaching ? { [field]: id, size: 5 } : { role: type, size: 3 },
  };
  const checkIn: Call = { ...service, name: "checkin", url: `${root}/checkin`, method: "post" };
  const checkOut: Call = { ...service, name: "checkout", url: `${root}/checkout`, method: "post" };
  return { teaching, today, latest, history, checkIn, checkOut, idField: teaching ? field : undefined };
}
