import type { Listed } from "../../../core/reads";
import type { Call } from "../../../core/request";
import type { CheckinRecord, SchoolAssignment } from "../records";
import { attendanceOf } from "../requests";

type Id = number | string | undefined;

export interface HistoryParams {
  /** The id of the user's record in a teaching role. */
  id?: Id;
  /** The role or, for an employee, the name of their work. */
  type?: string;
  /** The user's record in the role. Only the older screens get it. */
  teacher?: { id: Id };
  tutor?: { id: Id };
}

type Histories<Row> = Record<string, (params: HistoryParams) => Call<Listed<Row>>>;

const academics = { endpoint: "endpointAcademics" } as const;
/** The service decides how many rows a page has. */
const size = undefined;

/** The requests for the check-ins of each history, under the name of the route that shows it. */
export const checkinHistories: Histories<CheckinRecord> = {
  general_checkin_history: ({ type = "", id }) => attendanceOf(type, id).history,
  teacher_checkin_history: ({ teacher }) => ({
    ...attendanceOf("teacher").history,
    params: { teacher_id: teacher?.id, size },
  }),
  tutor_checkin_history: ({ tutor }) => ({
    ...academics,
    name: "tutor_checkins",
    url: "academic/tutor/attendance/history",
    params: { tutor_id: tutor?.id, size },
  }),
  employee_checkin_history: () => ({ ...attendanceOf("employee").history, params: { size: 5 } }),
  hostel_checkin_history: () => ({
    ...academics,
    name: "hostel_checkins",
    url: "academic/hostel/attendance/history",
    params: { size: 5 },
  }),
};

export const schoolHistory = (role: string, teacher_id?: Id): Call<Listed<SchoolAssignment>> => ({
  ...academics,
  name: `${role}_mutation`,
  url: `academic/${role}/school/history`,
  params: { teacher_id, size },
});

export const assignmentHistories: Histories<SchoolAssignment> = {
  teacher_mutation_history: ({ id }) => schoolHistory("teacher", id),
  tutor_mutation_history: ({ teacher }) => schoolHistory("tutor", teacher?.id),
};
