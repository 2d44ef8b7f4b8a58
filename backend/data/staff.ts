/** Who has which role at the institution, and where. */
import type { User } from "../../src/core/records";
import { isMadrasah } from "../../src/helpers/schools";
import { dormitories, schools } from "./students";

export type PlaceKind = "schools" | "dormitories" | "buildings";
type Decision = "waiting" | "approved" | "rejected";

/** A user's application for a role at one place. For a role without places, `kind` is "status". */
export interface Application {
  user: number;
  role: string;
  kind: PlaceKind | "status";
  place?: number;
  decision: Decision;
  decision_remarks?: string;
  decision_admin_name?: string;
  created_on: string;
  /** What an employee works as, such as "Bendahara". */
  work?: string;
}

/** The field of a user's account that says whether they have a role, by role. */
export const flags: Record<string, keyof User> = {
  teacher: "teacher",
  teacher_madrasa: "teacher_madrasa",
  ustadz: "ustadz",
  counsellor: "counsellor",
  paramedic: "paramedics",
  picket: "picket_officer",
  tutor: "tutor",
  security: "security",
  librarian: "librarian",
  employee: "employee",
  driver: "shuttle_officer",
  catering: "catering_officer",
  laundry: "laundry_officer",
};

/** The names that the employees' service has for the roles. */
export const workNames: Record<string, string> = {
  teacher: "Guru",
  teacher_madrasa: "Guru",
  ustadz: "Ustadz",
  tutor: "Tutor",
  counsellor: "Konselor",
  picket: "Piket",
  librarian: "Pustakawan",
  paramedic: "Tenaga Kesehatan",
  security: "Keamanan",
  driver: "Sopir",
  catering: "Katering",
  laundry: "Laundry",
};

export const jobs = ["Tata Usaha", "Bendahara", "Kebersihan"];

export const buildings = ["Perpustakaan Pusat", "Perpustakaan Putri"].map((name, index) => ({ id: index + 1, name }));

/** All places of a kind where users can apply for a role. */
export const placesOf = (role: string, kind: PlaceKind) => {
  if (kind === "dormitories") return dormitories;
  if (kind === "buildings") return buildings;
  if (role === "teacher") return schools.filter(({ level }) => !isMadrasah(level));
  return role === "teacher_madrasa" ? schools.filter(({ level }) => isMadrasah(level)) : schools;
};

const [SD, SMP, SMA] = [1, 2, 3];
type Post = [user: number, role: string, kind?: Application["kind"], ...places: number[]];

const posts: Post[] = [
  [2, "ustadz"],
  [2, "teacher", "schools", SMP, SMA],
  [2, "employee"],
  [3, "teacher", "schools", SMA],
  [3, "librarian", "buildings", 1],
  [4, "tutor", "schools", SMP],
  [7, "paramedic"],
  [7, "counsellor", "schools", SMP, SMA],
  [8, "security", "schools", SMA],
  [8, "security", "dormitories", 1, 2],
  [8, "picket", "schools", SMP, SMA],
  [9, "driver", "dormitories", 1, 2],
  [9, "catering", "dormitories", 1, 2],
  [9, "laundry", "dormitories", 1, 2],
  [14, "teacher", "schools", SD],
  [14, "tutor", "schools", SD],
];

export const applications = (): Application[] =>
  posts.flatMap(([user, role, kind = "status", ...places]) =>
    (places.length ? places : [undefined]).map(
      (place): Application => ({
        user,
        role,
        kind,
        place,
        decision: "approved",
        decision_admin_name: "Administrasi",
        created_on: "2026-07-13 08:00:00",
        work: role === "employee" ? jobs[0] : undefined,
      }),
    ),
  );
