/** Where somebody works in a role. */
export interface SchoolPost {
  school_id: number;
  school_name: string;
  school_level?: string;
}
export interface DormitoryPost {
  dormitory_id: number;
  dormitory_name: string;
}
export interface BuildingPost {
  building_id: number;
  building_name: string;
}

/** What the services know of somebody in one role; each role's record has some of it. */
export interface StaffRecord {
  id?: number;
  schools?: SchoolPost[];
  dormitories?: DormitoryPost[];
  buildings?: BuildingPost[];
  /** Names of an employee's work. */
  roles?: string[];
}

/** One working day of somebody in one role. */
export interface CheckinRecord {
  id: number;
  /** Date and time of the check-in. */
  start: string;
  /** Missing until the check-out. */
  end?: string | null;
  start_lat?: number | string;
  start_long?: number | string;
  /** "starting" until the check-out; then what the administrator says to the day. */
  end_status?: "starting" | "waiting_approval" | "approved" | "rejected";
  end_remarks?: string;
  /** One place of the academic service, or the employee service's list of one. */
  place?: Partial<CheckinPlace> | Partial<CheckinPlace>[] | null;
  place_name?: string;
}

/** Where one checks in. */
export interface CheckinPlace {
  id: number;
  name: string;
  lat?: number | string;
  long?: number | string;
  /** Metres. */
  max_radius?: number | string;
}

/** What the screen of check-ins is opened with. */
export interface CheckinParams {
  /** The role, or the name of an employee's work. */
  type: string;
  /** Of the user's record in a teaching role. */
  id?: number | string;
  /** Today's record; without one the day begins. */
  attendance?: CheckinRecord | null;
}

/** What the list of leaves is opened with. */
export interface LeaveParams {
  /** The role, or the name of an employee's work. */
  role: string;
  /** Of the user's record in a teaching role. */
  role_id?: number | string;
  schools?: SchoolPost[];
  dormitories?: DormitoryPost[];
  buildings?: BuildingPost[];
}

/** A teacher's time at one school. */
export interface SchoolAssignment {
  id: number;
  school_name: string;
  start: string;
  /** Missing while it lasts. */
  end?: string | null;
  /** 1 for the present one. */
  active?: number | string;
}
