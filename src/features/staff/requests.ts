import type { PageData } from "../../core/records";
import type { Call } from "../../core/request";
import type { CheckinRecord } from "./records";

/**
 * The academic service keeps the working days in these roles, under the id of the user's record in the role. The
 * employee service keeps those in all other roles.
 */
const teachingRoles = ["teacher", "counsellor", "ustadz", "tutor"];

/**
 * The requests that read and write the working days of a role. `type` is the role or, for an employee, the name of
 * their work. `id` is that of the user's record in a teaching role.
 */
export function attendanceOf(type: string, id?: number | string) {
  const teaching = teachingRoles.includes(type);
  const field = `${type}_id`;
  const owner = teaching ? { [field]: id } : undefined;
  const service = { endpoint: teaching ? "endpointAcademics" : "endpointEmployee" } as const;
  const root = teaching ? "academic/teacher/attendance" : "attendance";
  const histories = { ...service, name: `${type}_attendance_histories`, url: `${root}/history` };
  const today: Call<CheckinRecord | null> = {
    ...service,
    name: `${type}_attendance_status`,
    url: `${root}/single`,
    params: { role: type, ...owner },
    ofToday: true,
    optional: "anyRefusal",
  };
  const latest: Call<PageData<CheckinRecord>> = {
    ...histories,
    params: { size: 3, pagination: true, role: type, [field]: id ?? "" },
  };
  /** All working days, page by page. */
  const history: Call<PageData<CheckinRecord>> = {
    ...histories,
    params: teaching ? { [field]: id, size: 5 } : { role: type, size: 3 },
  };
  const checkIn: Call = { ...service, name: "checkin", url: `${root}/checkin`, method: "post" };
  const checkOut: Call = { ...service, name: "checkout", url: `${root}/checkout`, method: "post" };
  return { teaching, today, latest, history, checkIn, checkOut, idField: teaching ? field : undefined };
}
