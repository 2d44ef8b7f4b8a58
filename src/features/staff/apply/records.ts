export type PlaceKind = "schools" | "dormitories" | "buildings";

/** A place to work at, as the services list it; only schools have a level. */
export interface Place {
  id: number;
  name: string;
  level?: string;
}

/** What the administrators say to an application. */
export interface Decision {
  decision?: "waiting" | "approved" | "rejected";
  decision_remarks?: string;
  decision_admin_name?: string;
  created_on?: string;
}

/** A decision about one place, which it names after the place's kind. */
export interface PlaceDecision extends Decision {
  school_id?: number;
  school_name?: string;
  school_level?: string;
  dormitory_id?: number;
  dormitory_name?: string;
  building_id?: number;
  building_name?: string;
}

/** What somebody has asked for in one role; a role without places has one entry under "status". */
export interface RoleApplication {
  verifications?: Partial<Record<PlaceKind | "status", PlaceDecision[]>>;
}

/** By role; a teacher at a madrasah asks in a role of its own, "teacher_madrasa". */
export type RoleVerification = Partial<Record<string, RoleApplication>>;

/** What somebody has asked for as one of the dormitories' staff, under one decision. */
export interface DutyApplication extends Decision {
  role: string;
  dormitory?: Place[];
  school?: { school_id: number; school_name: string; school_level?: string }[];
}
