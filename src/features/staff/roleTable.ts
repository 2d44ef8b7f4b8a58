import { recordOf } from "../../helpers/rows";
import { isMadrasah } from "../../helpers/schools";
import type { CheckinParams, CheckinRecord, LeaveParams, StaffRecord } from "./records";
import { attendanceOf } from "./requests";

/** How a role's profile, check-in and leaves differ from those of other roles. */
export interface StaffRole {
  /** The services keep no record of the user in this role. */
  unrecorded?: boolean;
  /** In this role the user can apply for more places. */
  settings?: boolean;
  /** The kinds of places at which the user asks for leave. */
  leaveAt?: ("schools" | "dormitories" | "buildings")[];
  /** The services keep working days and leaves under the name of the employee's work, not under the role. */
  employee?: boolean;
  /** The user can ask for leave only if the service has a record of them in this role. */
  leaveWaits?: boolean;
  /** If the record doesn't load, the user isn't told. */
  quiet?: boolean;
  /** The profile only shows earlier check-ins. In this role nobody checks in or asks for leave. */
  past?: boolean;
  /** The text under the user's name, in place of the role's name. */
  label?: (record?: StaffRecord) => string;
}

/** Says whether a teacher works at schools, at madrasahs or at both. */
function teacherLabel(record?: StaffRecord): string {
  const schools = record?.schools ?? [];
  const madrasah = schools.some(({ school_level }) => isMadrasah(school_level));
  const others = schools.some(({ school_level }) => !isMadrasah(school_level));
  return `Guru ${others ? "Sekolah" : ""} ${others && madrasah ? " & " : ""} ${madrasah ? "Madrasah" : ""}`;
}

export const staffRoles = {
  teacher: { settings: true, leaveAt: ["schools"], label: teacherLabel },
  ustadz: { leaveWaits: true },
  counsellor: { settings: true, leaveAt: ["schools"], leaveWaits: true },
  paramedic: { unrecorded: true },
  picket: { settings: true, leaveAt: ["schools"] },
  tutor: { settings: true, leaveAt: ["schools"] },
  employee: { employee: true },
  hostel: { employee: true },
  security: { settings: true, leaveAt: ["schools", "dormitories"] },
  driver: { employee: true, quiet: true },
  catering: { unrecorded: true, past: true },
  laundry: { employee: true, quiet: true },
  librarian: { settings: true, leaveAt: ["buildings"] },
} satisfies Record<string, StaffRole>;

export type StaffRoleId = keyof typeof staffRoles;

/** Work that has a role of its own, and so doesn't count as an employee's. */
const otherWork = ["Guru", "Ustadz", "Tutor", "Konselor", "Piket", "Pustakawan", "Tenaga Kesehatan", "Keamanan"];

/**
 * The name under which the services keep a role's working days and leaves. Undefined while an employee's work isn't
 * known.
 */
export function typeOf(role: StaffRoleId, record?: StaffRecord): string | undefined {
  const { employee }: StaffRole = staffRoles[role];
  return employee ? record?.roles?.find((name) => !otherWork.includes(name)) : role;
}

/** The parameters of the screen on which the user checks in and out. */
export const checkinOf = (type: string, record?: StaffRecord, attendance?: CheckinRecord | null): CheckinParams => ({
  ...(attendanceOf(type).teaching && { id: record?.id }),
  attendance: recordOf(attendance),
  type,
});

/** The parameters of the screens for leave. Before the user's record has loaded, the places are missing. */
export function leaveOf(role: StaffRoleId, type: string, record: StaffRecord = {}): LeaveParams {
  const { leaveAt = [] }: StaffRole = staffRoles[role];
  const places = Object.fromEntries(leaveAt.map((kind) => [kind, record[kind]]));
  return { role: type, ...(attendanceOf(type).teaching && { role_id: record.id }), ...places };
}
