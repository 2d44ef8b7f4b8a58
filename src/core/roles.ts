import { APP_ROLES } from "../settings/app";
import type { Flag, User } from "./records";

const is =
  (wanted: number) =>
  (flag: Flag): boolean =>
    Number(flag) === wanted;
const one = is(1);

/** Each role's name and what in the user's record gives it, in the order in which a user's roles are listed. */
const roles: [name: string, held: (user: User) => boolean][] = [
  ["Alumni", ({ alumni }) => !!alumni],
  ["Keamanan", ({ security }) => one(security)],
  ["Wali", ({ wali }) => one(wali)],
  ["Ustadz", ({ ustadz }) => one(ustadz)],
  ["Guru", ({ teacher, teacher_madrasa }) => one(teacher) || !!teacher_madrasa],
  ["Tutor", ({ tutor }) => one(tutor)],
  ["Dosen", ({ lecturer }) => is(3)(lecturer)],
  ["Mahasiswa", ({ college }) => one(college)],
  ["Paramedis", ({ paramedics }) => one(paramedics)],
  ["Konselor", ({ counsellor }) => one(counsellor)],
  ["Karyawan", ({ employee }) => one(employee)],
  ["Kopontren", ({ kopontren }) => one(kopontren)],
  ["Pustakawan", ({ librarian }) => one(librarian)],
  ["Petugas Piket", ({ picket_officer }) => one(picket_officer)],
  ["Sopir", ({ shuttle_officer }) => one(shuttle_officer)],
  ["Petugas Katering", ({ catering_officer }) => one(catering_officer)],
  ["Petugas Laundry", ({ laundry_officer }) => one(laundry_officer)],
];

export const getUserRoles = (user?: User): string[] =>
  user ? roles.filter(([, held]) => held(user)).map(([name]) => name) : [];

/** The given roles that this build offers, in the build's order. */
export const offered = (names: string[]): string[] => APP_ROLES.filter((name) => names.includes(name));
