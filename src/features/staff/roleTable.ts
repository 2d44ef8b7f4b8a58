import { recordOf } from "../../helpers/rows";
import { isMadrasah } from "../../helpers/schools";
import type { CheckinParams, CheckinRecord, LeaveParams, StaffRecord } from "./records";
import { attendanceOf } from "./requests";

/** What the roles' profiles, check-ins and leaves differ in. */
export interface StaffRole {
  /** The services keep no record of the user in this role. */
  unrecorded?: boolean;
  /** The role can be asked for at further places. */
  settings?: boolean;
  /** Of the user's record in the role: the places for which leave is asked. */
  leaveAt?: ("schools" | "dormitories" | "buildings")[];
  /** The name of an employee's work stands for the role in all that is kept of it. */
  employee?: boolean;
  /** Nothing is known of the user before their record has come, not even that they may ask for leave. */
  leaveWaits?: boolean;
  /** A record that doesn't load is passed over without a word. */
  quiet?: boolean;
  /** The profile shows former check-ins alone: here nobody checks in or asks for leave. */
  past?: boolean;
  /** Under the name, in place of the role's own. */
  label?: (record?: StaffRecord) => string;
}

/** A teacher's work by the kinds of schools. */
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

/** Work that has a profile of its own is no employee's. */
const otherWork = ["Guru", "Ustadz", "Tutor", "Konselor", "Piket", "Pustakawan", "Tenaga Kesehatan", "Keamanan"];

/** The name under which a role's days and leaves are kept; nothing while an employee's work isn't known. */
export function typeOf(role: StaffRoleId, record?: StaffRecord): string | undefined {
  const { employee }: StaffRole = staffRoles[role];
  return employee ? record?.roles?.find((name) => !otherWork.includes(name)) : role;
}

/** What the check-in is opened with. */
export const checkinOf = (type: string, record?: StaffRecord, attendance?: CheckinRecord | null): CheckinParams => ({
  ...(attendanceOf(type).teaching && { id: record?.id }),
  attendance: recordOf(attendance),
  type,
});

/** What the list of leaves is opened with; before the record has come that is the role alone. */
export function leaveOf(role: StaffRoleId, type: string, record: StaffRecord = {}): LeaveParams {
  const { leaveAt = [] }: StaffRole = staffRoles[role];
  const places = Object.fromEntries(leaveAt.map((kind) => [kind, record[kind]]));
  return { role: type, ...(attendanceOf(type).teaching && { role_id: record.id }), ...places };
}
