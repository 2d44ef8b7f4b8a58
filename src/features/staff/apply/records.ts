export type PlaceKind = "schools" | "dormitories" | "buildings";

/** A place where staff work, as the services list it. Only schools have a level. */
export interface Place {
  id: number;
  name: string;
  level?: string;
}

/** The administrators' decision on an application. */
export interface Decision {
  decision?: "waiting" | "approved" | "rejected";
  decision_remarks?: string;
  decision_admin_name?: string;
  created_on?: string;
}

/** The decision on one place. The kind of the place decides which fields name it. */
export interface PlaceDecision extends Decision {
  school_id?: number;
  school_name?: string;
  school_level?: string;
  dormitory_id?: number;
  dormitory_name?: string;
  building_id?: number;
  building_name?: string;
}

/** The user's application for one role: a decision for each place or, in a role without places, one under "status". */
export interface RoleApplication {
  verifications?: Partial<Record<PlaceKind | "status", PlaceDecision[]>>;
}

/**
 * The user's applications by role. For madrasahs, which are Islamic schools, a teacher applies in a role of its own,
 * "teacher_madrasa".
 */
export type RoleVerification = Partial<Record<string, RoleApplication>>;

/** The user's application for a duty in the dormitories, such as laundry, with one decision for all its places. */
export interface DutyApplication extends Decision {
  role: string;
  dormitory?: Place[];
  school?: { school_id: number; school_name: string; school_level?: string }[];
}
