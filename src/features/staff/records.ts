/** The places where staff work: schools, dormitories, and buildings such as a library. */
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

/** A service's record of a staff member in one role. The role decides which of the fields are there. */
export interface StaffRecord {
  id?: number;
  schools?: SchoolPost[];
  dormitories?: DormitoryPost[];
  buildings?: BuildingPost[];
  /** The names of an employee's work, for example "Tata Usaha". */
  roles?: string[];
}

/** One working day of a staff member in one role. */
export interface CheckinRecord {
  id: number;
  /** Date and time of the check-in. */
  start: string;
  /** Missing until the check-out. */
  end?: string | null;
  start_lat?: number | string;
  start_long?: number | string;
  /** "starting" until the check-out. After that, the administrators' decision on the day. */
  end_status?: "starting" | "waiting_approval" | "approved" | "rejected";
  end_remarks?: string;
  /** The academic service sends an object, the employee service a list with one object. */
  place?: Partial<CheckinPlace> | Partial<CheckinPlace>[] | null;
  place_name?: string;
}

/** A place where staff can check in. */
export interface CheckinPlace {
  id: number;
  name: string;
  lat?: number | string;
  long?: number | string;
  /** How many metres away from the place the user may stand. */
  max_radius?: number | string;
}

/** The parameters of the screen on which the user checks in and out. */
export interface CheckinParams {
  /** The role or, for an employee, the name of their work. */
  type: string;
  /** The id of the user's record in a teaching role. */
  id?: number | string;
  /** Today's check-in. If it is there, the screen checks the user out. */
  attendance?: CheckinRecord | null;
}

/** The parameters of the screens for leave. */
export interface LeaveParams {
  /** The role or, for an employee, the name of their work. */
  role: string;
  /** The id of the user's record in a teaching role. */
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
  /** Missing while the teacher works there. */
  end?: string | null;
  /** 1 if the teacher works there now. */
  active?: number | string;
}
