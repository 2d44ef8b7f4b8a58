/** What each kind of attendance list offers, and how its rows are saved. */
import type { AttendanceStatus } from "../../../core/attendance";
import type { User } from "../../../core/records";
import type { Call } from "../../../core/request";
import type { AttendanceUser } from "../../../core/slices/main";
import { formatDateTime } from "../../../helpers/dates";
import type { AttendanceRow } from "./records";

/** What a phone at the gate lists: an activity's pupils, or whoever passes. */
export type Gate = "event" | "general";

/** A new status, with all that a service may want to know of it. */
export interface StatusChange {
  row: AttendanceRow;
  status: AttendanceStatus;
  day?: Date;
  role?: string;
  user?: User;
  device?: AttendanceUser;
}

/** A request without its body. */
export interface Save extends Call {
  bodyOf: (change: StatusChange) => object;
}

const by = ({ status, role, user }: StatusChange) => ({ status, role, role_username: user?.name });

const activity: Save = {
  name: "activity_status",
  endpoint: "endpointAcademics",
  url: "attendance/students/nis",
  method: "post",
  bodyOf: ({ row, day = new Date(), ...change }) => ({
    by_uid: change.user?.id,
    by_uname: change.user?.name,
    event_id: row.event_id,
    nis: row.nis ?? row.student_nis,
    student_id: row.student_id ?? row.id,
    date: formatDateTime(day, "YYYY-MM-DD"),
    ...by({ row, ...change }),
  }),
};

const gates: Record<Gate, Save> = {
  event: {
    name: "gate_event_status",
    endpoint: "endpointAcademics",
    url: "e-attendance/attendances",
    method: "patch",
    bodyOf: (change) => ({ id: change.row.id, ...by(change) }),
  },
  general: {
    name: "gate_status",
    endpoint: "endpointAttendance",
    url: "student/attendance/general",
    method: "patch",
    bodyOf: (change) => ({
      id: change.row.id,
      app_id: change.row.app_id,
      student_id: change.row.student_id,
      nis: change.row.nis,
      name: change.row.name,
      by_id: change.device?.id,
      by_name: change.device?.name,
      by_device_location: "gateway",
      ...by(change),
    }),
  },
};

/** Of a row that saves its status by itself. */
export const saveOf = (gate?: Gate): Save => (gate ? gates[gate] : activity);

/** Under this name the list of a lesson or an activity is cached; the gate's general one is of neither. */
export const listName = (held?: { id: number | string }) => `santri_list_${held?.id}`;

export const choicesFor = ({ student_gender }: AttendanceRow, ofLesson: boolean): AttendanceStatus[] => [
  "present",
  "late",
  "excused",
  "sick",
  "absent",
  ...(ofLesson ? (["not_presence"] as const) : []),
  ...(student_gender === "P" ? (["haid"] as const) : []),
];
